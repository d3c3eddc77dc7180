import { handleError } from '@/core/analytics/handleError';
import { Router } from '@/core/backend/Router';
import type { FlightSearchAlertParams } from './FlightSearchAlertParams';

/** Tells the backend of a search that the user didn't ask to track. Completes in every case. */
export async function updatePassiveFlightSearchAlert(
	alert: FlightSearchAlertParams,
	isUpdate: boolean,
): Promise<void> {
	const type = isUpdate ? 'PASSIVE_ALERT_UPDATE' : 'PASSIVE_ALERT_ADD';
	try {
		const reply = await Router.requestJSON(type, alert);
		if (!reply.success) throw new Error(reply.message);
	} catch (error) {
		// Both kinds are counted as one.
		handleError('RequestType.PASSIVE_ALERT_ADD', error);
	}
}
