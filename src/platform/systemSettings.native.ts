import { Platform, Settings } from 'react-native';
import type { SystemSettings } from './contracts/Stores';

export const systemSettings: SystemSettings = {
	get(name) {
		const value: unknown = Platform.OS === 'ios' ? Settings.get(name) : null;
		return typeof value === 'string' && value ? value : null;
	},
	remove(name) {
		// Not with `null`: React Native leaves it out on the way to iOS, which then keeps the old value.
		if (Platform.OS === 'ios') Settings.set({ [name]: '' });
	},
};
