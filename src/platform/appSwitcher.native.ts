import {
	allowScreenCaptureAsync,
	disableAppSwitcherProtectionAsync,
	enableAppSwitcherProtectionAsync,
	preventScreenCaptureAsync,
} from 'expo-screen-capture';
import { Platform } from 'react-native';
import type { AppSwitcher } from './contracts/Screen';

const isIOS = Platform.OS === 'ios';

/** iOS blurs its preview of the app. Android can only hide it together with screenshots. */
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
