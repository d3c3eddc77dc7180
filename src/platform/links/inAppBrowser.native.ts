import { InAppBrowser as SystemBrowser } from 'react-native-inappbrowser-reborn';
import type { InAppBrowser } from '../contracts/Links';
import { showAboveApp } from '../screen/aboveApp';

/** Milliseconds in which a second tap is ignored. */
const doubleTap = 500;

let openedAt = -doubleTap;
let closed: Promise<unknown> = Promise.resolve();

export const inAppBrowser: InAppBrowser = {
	hasAppCookies: false,
	isAvailable: () => SystemBrowser.isAvailable(),
	async open(url, { headers, isTablet, controlColor, barColor }) {
		// A second page would open in the system's browser on iOS, and never resolve on Android.
		if (performance.now() - openedAt < doubleTap) {
			await closed;
			return;
		}
		// Until the page opens, every tap is a second one.
		openedAt = Number.POSITIVE_INFINITY;
		closed = showAboveApp(() => {
			openedAt = performance.now();
			return SystemBrowser.open(url, {
				headers: { ...headers },
				showTitle: true,
				enableUrlBarHiding: true,
				enableDefaultShare: true,
				forceCloseOnRedirection: false,
				// Otherwise Android closes the page when the user switches to another app, such as the bank's.
				showInRecents: true,
				// Animations of react-native-screens, since Android has none from the right.
				animations: {
					startEnter: 'rns_slide_in_from_right',
					startExit: 'rns_slide_out_to_left',
					endEnter: 'rns_slide_in_from_left',
					endExit: 'rns_slide_out_to_right',
				},
				animated: true,
				modalEnabled: true,
				modalPresentationStyle: isTablet ? 'fullScreen' : 'popover',
				preferredControlTintColor: controlColor,
				preferredBarTintColor: barColor,
				enableBarCollapsing: true,
				dismissButtonStyle: 'close',
			});
		}, SystemBrowser.closeAuth);
		await closed;
	},
};
