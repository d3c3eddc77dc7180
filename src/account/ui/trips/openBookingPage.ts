import { Router } from '@/core/backend/Router';
import { InAppBrowser } from '@/core/browser/InAppBrowser';

/** The backend's own pages are opened signed in. */
export const openBookingPage = (url: string) =>
	url.startsWith(Router.backendAddress())
		? InAppBrowser.openTarvolinRedirect(url)
		: InAppBrowser.open(url);
