import { messaging } from '@/core/notifications/messaging';
import { updatePushToken } from '@/core/user/updatePushToken';
import { handleError } from './handleError';

const carryOn = () => undefined;

/** Asks for push permission and tells the backend the token of an Apple device, whatever the answer. */
export async function requestPushPermissions(): Promise<void> {
	await messaging().requestPermission().catch(carryOn);
	await messaging().registerDevice().catch(carryOn);
	try {
		const token = await messaging().getApnsToken();
		if (token) await updatePushToken(token);
	} catch (error) {
		handleError('requestPushPermissions.getAPNSToken', error);
	}
}
