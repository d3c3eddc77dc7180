/*
 * Opens the share sheet with a link to the city's hotels and logs the tap.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { getCityPermalink } from '@/core/links/hotelLinks';
import { showShareSheet } from '@/core/sharing/showShareSheet';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { HotelsState } from '../../model/HotelsState';

/** Shares a link to the hotels of this city for the same stay. */
export function shareHotels({ search, shareLink }: HotelsState) {
	AnalyticsHelper.addTapButtonEvent('share', 'Hotels');
	// The dates are part of either link: they are appended to `shareLink` if there is one, and
	// otherwise passed to `getCityPermalink` with the city.
	const { city, checkin, checkout } = search;
	const text = LocalizedStrings.hotel.shareFromListEmailSubject(city.city);
	return showShareSheet({
		message: text,
		subject: text,
		url: shareLink
			? `${shareLink}/${checkin}/${checkout}`
			: getCityPermalink({ city_id: city.objectID, city: city.city }, checkin, checkout),
	});
}
