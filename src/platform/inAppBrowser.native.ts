/*
 * Opens web pages in the system's in-app browser, with colours and headers from the caller.
 */
import { InAppBrowser as SystemBrowser } from 'react-native-inappbrowser-reborn';
import type { InAppBrowser } from './contracts/InAppBrowser';

export const inAppBrowser: InAppBrowser = {
	isAvailable: () => SystemBrowser.isAvailable(),
	// Waits for the system browser's promise but drops its result, so a caller learns that the
	// call has ended, not how. A rejection reaches the caller.
	async open(url, { headers, isTablet, controlColor, barColor }) {
		await SystemBrowser.open(url, {
			headers: { ...headers },
			showTitle: true,
			enableUrlBarHiding: true,
			enableDefaultShare: true,
			forceCloseOnRedirection: false,
			animations: {
				startEnter: 'slide_in_right',
				startExit: 'slide_out_left',
				endEnter: 'slide_in_left',
				endExit: 'slide_out_right',
			},
			animated: true,
			modalEnabled: true,
			modalPresentationStyle: isTablet ? 'fullScreen' : 'popover',
			preferredControlTintColor: controlColor,
			preferredBarTintColor: barColor,
			enableBarCollapsing: true,
			dismissButtonStyle: 'close',
		});
	},
};
