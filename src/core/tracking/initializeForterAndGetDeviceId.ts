import { Constants } from '@/core/constants/Constants';
import { fraudPrevention } from '@/platform/services/fraudPrevention';

let knownId: string | undefined;

/**
 * The device's id at the fraud-prevention service, needed for bookings. After a failed start, the
 * next call tries again.
 */
export async function initializeForterAndGetDeviceId(): Promise<string> {
	if (!knownId) {
		const id = await fraudPrevention.getDeviceId();
		await fraudPrevention.initialize(Constants.FORTER_ID, id);
		knownId = id;
	}
	return knownId;
}
