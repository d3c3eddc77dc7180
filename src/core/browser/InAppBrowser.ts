import { backendAddress } from '@/core/backend/backendAddress';
import { setBrowserColors } from './browserColors';
import { isTarvolinUrl } from './isTarvolinUrl';
import { open } from './open';
import { redirectLink } from './redirectLink';

export const InAppBrowser = {
	setColors: setBrowserColors,
	isTarvolinUrl,
	open,
	/** A page of the web site, by its path. */
	openBackendUrl: (path: string) => open(`${backendAddress()}${path}`),
	/** A page that the user should meet signed in: booking links above all. */
	openTarvolinRedirect: (target: string) => open(redirectLink(target)),
};
