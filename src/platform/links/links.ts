/*
 * Handles links in the browser. Those with the app's own scheme return to it through the signal
 * behind `onUrl`, and the others go to `openTab`, whose refusal becomes a rejection. Opening is
 * journaled first, so a refused link leaves an entry too.
 */
import { deviceEvents } from '../browser/deviceEvents';
import { simulatedDevice } from '../browser/simulatedDevice';
import type { Links } from '../contracts/Links';
import { journal } from '../journal';
import { openTab } from './pages';

/** The front page only counts as a link with a promotion, a referrer or a campaign. */
const ownAddress = () =>
	location.pathname !== '/' || /[?&](amp;)?(promo|ref|utm_\w+)=/.test(location.search)
		? location.href
		: null;

export const links: Links = {
	async getInitialUrl() {
		simulatedDevice.failIfTold('launchLink');
		// An empty setting falls through to the page's address: `/flights` counts as a link,
		// `/?gallery` gives null.
		return simulatedDevice.get('launchLink') || ownAddress();
	},
	onUrl: deviceEvents.linkOpened.subscribe,
	canOpen: async () => simulatedDevice.get('hasOtherApps'),
	async open(url) {
		journal.write('links', 'open', { url });
		simulatedDevice.failIfTold('otherApps');
		if (url.startsWith('tarvolin://')) deviceEvents.linkOpened.emit(url);
		else openTab(url);
	},
	async openSettings() {
		journal.write('links', 'openSettings');
	},
};
