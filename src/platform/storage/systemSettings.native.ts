import { Platform, Settings } from 'react-native';
import type { SystemSettings } from '../contracts/Stores';

export const systemSettings: SystemSettings = {
	get(name) {
		const value: unknown = Platform.OS === 'ios' ? Settings.get(name) : null;
		return typeof value === 'string' && value ? value : null;
	},
	remove(name) {
		// Not null: React Native doesn't pass it on to iOS, which would keep the old value.
		if (Platform.OS === 'ios') Settings.set({ [name]: '' });
	},
};
