import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { CARS_SEARCH_URL, type CarSearchRedirectParams } from '@/core/links/outsideLinks';

/** Shows a car search on the partner's site. */
export const openCarSearchBrowser = (search: CarSearchRedirectParams) =>
	InAppBrowser.open(CARS_SEARCH_URL(search));
