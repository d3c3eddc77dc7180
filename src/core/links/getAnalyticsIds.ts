import { convertToSlugName } from '@/core/text/convertToSlugName';
import { getCityPermalink, type HotelCity, stayPath } from './getCityPermalink';

interface NamedHotel extends HotelCity {
	id: string | number;
	name?: string | null;
}

/** Analytics know hotels and cities by the paths of their web pages. */
export const getAnalyticsIds = (
	hotel: NamedHotel,
	checkin?: string | null,
	checkout?: string | null,
) => ({
	itemId: `hotel/${hotel.id}/${convertToSlugName(hotel.name)}${stayPath(checkin, checkout)}`,
	listItemId: getCityPermalink(hotel, checkin, checkout, ''),
});
