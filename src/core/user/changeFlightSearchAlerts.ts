import { handleError } from '@/core/analytics/handleError';
import type { FormRecord } from '@/core/backend/encodeData';
import type { RequestType } from '@/core/backend/operations';
import { Router } from '@/core/backend/Router';
import type { FlightSearchAlertParams } from './FlightSearchAlertParams';

// Each completes with whether the backend did it. None changes the stored alerts: fetch them afterwards.

export function addFlightSearchAlert(alert: FlightSearchAlertParams): Promise<boolean> {
	return change('FAVORITES_ADD', alert);
}

/** `fromFlightSearch`: from the flight results, not from the list of alerts. */
export function enableFlightSearchAlert(id: number, fromFlightSearch: boolean): Promise<boolean> {
	return change('FAVORITES_UPDATE', { id, enabled: true, fromFlightSearch });
}

export function disableFlightSearchAlert(id: number, fromFlightSearch: boolean): Promise<boolean> {
	return change('FAVORITES_UPDATE', { id, enabled: false, fromFlightSearch });
}

export function deleteFlightSearchAlert(id: number): Promise<boolean> {
	return change('FAVORITES_DELETE', { id });
}

async function change(type: RequestType, data: FormRecord): Promise<boolean> {
	try {
		const reply = await Router.requestJSON(type, data);
		return reply.success === true;
	} catch (error) {
		handleError(`RequestType.${type}`, error);
		return false;
	}
}
