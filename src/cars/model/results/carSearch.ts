import { Router } from '@/core/backend/Router';
import type { CarPlace } from '@/core/places/CarPlace';
import { CarSuggestionTitle, pickupOf } from '@/core/places/CarPlace';
import type { CarSearchParams } from '@/core/searches/CarSearchParams';
import type { RentalEnd } from '@/core/searches/rentalTimes';
import { convertToSlugName } from '@/core/text/slugs';

/** The search request. It contains everything that the reply depends on. */
export const carRequestOf = (search: CarSearchParams) => ({
	dropoff: {
		location: search.initialDropoffCitySlug,
		date: search.initialDropoffDate,
		time: search.initialDropoffTime,
	},
	pickup: {
		location: search.initialPickupCitySlug,
		date: search.initialPickupDate,
		time: search.initialPickupTime,
	},
	cust_country_code: search.initialCustCountryCode || undefined,
});

/** The search data that analytics send with each offer. */
export const searchMetadataOf = (search: CarSearchParams) => ({
	listItemId: `cars/${search.initialPickupCityName}/${search.initialPickupDate}/${search.initialDropoffDate}`,
	pickupCityName: search.initialPickupCityName,
	pickupDate: search.initialPickupDate,
	dropoffCityName: search.initialDropoffCityName,
	dropoffDate: search.initialDropoffDate,
});

/** Whether the car is returned to the place of its pick-up. Two cities may have the same name. */
export const isReturned = (search: CarSearchParams) =>
	search.initialPickupCityName === search.initialDropoffCityName &&
	search.initialPickupCitySlug === search.initialDropoffCitySlug;

/** Changes the pick-up or drop-off place. If both were the same, they stay the same. */
export function withPlace(
	search: CarSearchParams,
	end: RentalEnd,
	place: CarPlace,
): Partial<CarSearchParams> {
	const name = CarSuggestionTitle(place);
	const { _slug: slug } = pickupOf(place);
	const dropoff = { initialDropoffCityName: name, initialDropoffCitySlug: slug };
	if (end === 'dropoff') return dropoff;
	return {
		initialPickupCityName: name,
		initialPickupCitySlug: slug,
		...(isReturned(search) && dropoff),
	};
}

/** The URL of the search on the web site. The slug replaces names without Latin letters. */
export function carSearchURL(search: CarSearchParams) {
	const end = (name: string, slug: string, date: string, time: string) => [
		convertToSlugName(name) || slug,
		slug,
		date,
		time.replaceAll(':', ''),
	];
	return [
		`${Router.backendAddress()}/cars`,
		...end(
			search.initialPickupCityName,
			search.initialPickupCitySlug,
			search.initialPickupDate,
			search.initialPickupTime,
		),
		...end(
			search.initialDropoffCityName,
			search.initialDropoffCitySlug,
			search.initialDropoffDate,
			search.initialDropoffTime,
		),
	].join('/');
}
