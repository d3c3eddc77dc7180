import {
	allowScreenCaptureAsync,
	disableAppSwitcherProtectionAsync,
	enableAppSwitcherProtectionAsync,
	preventScreenCaptureAsync,
} from 'expo-screen-capture';
import { Platform } from 'react-native';
import { createStore } from 'zustand/vanilla';
import type { AppSwitcher } from '../contracts/Screen';

const isIOS = Platform.OS === 'ios';

/** iOS blurs its preview of the app. Android can only hide it together with screenshots. */
const hide = () => (isIOS ? enableAppSwitcherProtectionAsync(1) : preventScreenCaptureAsync());
const show = () => (isIOS ? disableAppSwitcherProtectionAsync() : allowScreenCaptureAsync());

/** How many parts of the app want it hidden. */
export const hidingReasons = createStore(() => 0);

hidingReasons.subscribe((now, before) => {
	if (now > 0 !== before > 0) (now > 0 ? hide() : show()).catch(() => {});
});

const count = (change: number) => hidingReasons.setState((reasons) => reasons + change);

export const appSwitcher: AppSwitcher = {
	hideApp() {
		count(1);
		return () => count(-1);
	},
};
