import { Router } from '@/core/backend/Router';

/** The deals that the backend offers leave from there. `airport` is its code. */
export async function saveHomeAirport(airport?: string): Promise<void> {
	const { success, message } = await Router.requestJSON('USER_UPDATE_PROFILE', {
		action: 'save',
		airport,
	});
	if (!success) throw new Error(message);
}
