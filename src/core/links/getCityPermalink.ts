/*
 * Builds the address of a city's hotel page from its id and a readable slug, followed by the stay
 * if there is one. An empty `base` gives the bare path, which `getAnalyticsIds` uses as an id.
 */
import { backendAddress } from '@/core/backend/backendAddress';
import { convertToSlugName } from '@/core/text/convertToSlugName';

export interface HotelCity {
	city_id?: string | number | null;
	city?: string | null;
	state?: string | null;
	country?: string | null;
}

/** The web page of a city's hotels; with both dates, for that stay. */
export function getCityPermalink(
	{ city_id, city, state, country }: HotelCity,
	checkin?: string | null,
	checkout?: string | null,
	base = `${backendAddress()}/`,
) {
	// The country only stands in for an empty state slug. If both are empty, the hyphen goes too.
	const region = convertToSlugName(state) || convertToSlugName(country);
	const location = convertToSlugName(city) + (region && `-${region}`);
	return `${base}hotels/${city_id}/${location}-hotels${stayPath(checkin, checkout)}`;
}

/**
 * One date alone is ignored.
 */
export const stayPath = (checkin?: string | null, checkout?: string | null) =>
	checkin && checkout ? `/${checkin}/${checkout}` : '';
