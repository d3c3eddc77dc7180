import { backendAddress } from '@/core/backend/backendAddress';
import { convertToSlugName } from '@/core/text/slugs';

export interface HotelCity {
	city_id?: string | number | null;
	city?: string | null;
	state?: string | null;
	country?: string | null;
}

/** The web page of a city's hotels. With both dates, it shows that stay. */
export function getCityPermalink(
	{ city_id, city, state, country }: HotelCity,
	checkin?: string | null,
	checkout?: string | null,
	base = `${backendAddress()}/`,
) {
	const region = convertToSlugName(state) || convertToSlugName(country);
	const location = convertToSlugName(city) + (region && `-${region}`);
	return `${base}hotels/${city_id}/${location}-hotels${stayPath(checkin, checkout)}`;
}

const stayPath = (checkin?: string | null, checkout?: string | null) =>
	checkin && checkout ? `/${checkin}/${checkout}` : '';

interface NamedHotel extends HotelCity {
	id: string | number;
	name?: string | null;
}

/** Analytics identify hotels and cities by the paths of their web pages. */
export const getAnalyticsIds = (
	hotel: NamedHotel,
	checkin?: string | null,
	checkout?: string | null,
) => ({
	itemId: `hotel/${hotel.id}/${convertToSlugName(hotel.name)}${stayPath(checkin, checkout)}`,
	listItemId: getCityPermalink(hotel, checkin, checkout, ''),
});
