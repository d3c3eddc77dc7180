import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { Platform } from 'react-native';
import type { FraudPrevention } from '../contracts/OutsideServices';

/** No service is connected yet, so bookings contain the phone's own id. Start the service here. */
export const fraudPrevention: FraudPrevention = {
	getDeviceId: async () =>
		Platform.OS === 'ios' ? ((await getIosIdForVendorAsync()) ?? '') : getAndroidId(),
	async initialize() {},
};
