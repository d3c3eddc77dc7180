import { Router } from '@/core/backend/Router';
import type { CarPlace } from '@/core/places/CarPlace';
import { CarSuggestionTitle, pickupOf } from '@/core/places/CarPlace';
import type { CarSearchParams } from '@/core/searches/CarSearchParams';
import type { RentalEnd } from '@/core/searches/rentalTimes';
import { convertToSlugName } from '@/core/text/slugs';

/** The search as the backend takes it: all that its answer depends on. */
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

/** What analytics say of the search with each offer. */
export const searchMetadataOf = (search: CarSearchParams) => ({
	listItemId: `cars/${search.initialPickupCityName}/${search.initialPickupDate}/${search.initialDropoffDate}`,
	pickupCityName: search.initialPickupCityName,
	pickupDate: search.initialPickupDate,
	dropoffCityName: search.initialDropoffCityName,
	dropoffDate: search.initialDropoffDate,
});

/** Whether the car goes back to where it came from. */
export const isReturned = (search: CarSearchParams) =>
	search.initialPickupCityName === search.initialDropoffCityName;

/** A new place for one end. A car that goes back to where it came from goes on doing so. */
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

/** The address of the same search on the web site. A name without a letter that addresses know gives way to the slug. */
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
