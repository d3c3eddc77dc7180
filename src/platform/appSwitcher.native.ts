import {
	allowScreenCaptureAsync,
	disableAppSwitcherProtectionAsync,
	enableAppSwitcherProtectionAsync,
	preventScreenCaptureAsync,
} from 'expo-screen-capture';
import { Platform } from 'react-native';
import type { AppSwitcher } from './contracts/Screen';

const isIOS = Platform.OS === 'ios';

/** Android has no picture without screenshots, and iOS blurs its own one. */
const hide = () => (isIOS ? enableAppSwitcherProtectionAsync(1) : preventScreenCaptureAsync());
const show = () => (isIOS ? disableAppSwitcherProtectionAsync() : allowScreenCaptureAsync());

let reasons = 0;

export const appSwitcher: AppSwitcher = {
	hideApp() {
		reasons += 1;
		if (reasons === 1) hide().catch(() => {});
		return () => {
			reasons -= 1;
			if (reasons === 0) show().catch(() => {});
		};
	},
};
