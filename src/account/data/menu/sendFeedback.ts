/*
 * Posts the user's message and reports the outcome to analytics. A refusal and a failed request
 * both end in false, so a caller needs only the returned value.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { isErrorResponse } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import { DeviceProfile } from '@/core/device/DeviceProfile';

/** Sends a message to the support. Returns whether it has arrived. */
export async function sendFeedback(email: string, message: string): Promise<boolean> {
	const report = (result: string, parameters?: { reason: string }) =>
		AnalyticsHelper.addTapButtonEvent('send', 'Feedback', parameters, result);
	try {
		const reply = await Router.requestJSON('GENERAL_FEEDBACK', {
			message,
			source: DeviceProfile.platformFormattedText,
			email,
		});
		const hasArrived = !isErrorResponse(reply);
		if (hasArrived) report('ok');
		else report('fail', { reason: 'response.success is false' });
		return hasArrived;
	} catch (error) {
		// Only a thrown error is handed to `handleError`. A refusal that arrives as a reply is
		// reported as a failed tap alone.
		AnalyticsHelper.handleError('RequestType.GENERAL_FEEDBACK', error);
		report('fail', { reason: error instanceof Error ? error.message : '' });
		return false;
	}
}
