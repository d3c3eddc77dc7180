import { DateFormatter } from '@/core/dates/DateFormatter';
import type { CarSearchRedirectParams } from '@/core/links/outsideLinks';
import type { CarPlace } from '@/core/places/CarPlace';
import { CarSuggestionTitle, pickupOf } from '@/core/places/CarPlace';
import type { CarSearchParams } from '@/core/searches/CarSearchParams';
import type { SearchForm } from '../form/SearchForm';

/** What the car form adds to the places and dates. */
export type CarSearchDetails = {
	/** "HH:mm", as `dropoffTime`. */
	pickupTime: string;
	dropoffTime: string;
	/** Where the driver's licence was issued. */
	country: string;
};

/** The car search in the app's own results; undefined without a pick-up. */
export function carSearchOf(
	{ carsSource, carsDestination, carsFromDate, carsToDate }: SearchForm,
	{ pickupTime, dropoffTime, country }: CarSearchDetails,
): CarSearchParams | undefined {
	if (!carsSource) return undefined;
	const dropoff = carsDestination ?? carsSource;
	return {
		initialPickupCityName: CarSuggestionTitle(carsSource),
		initialPickupCitySlug: slugOf(carsSource),
		initialDropoffCityName: CarSuggestionTitle(dropoff),
		initialDropoffCitySlug: slugOf(dropoff),
		initialPickupDate: carsFromDate,
		initialDropoffDate: carsToDate,
		initialPickupTime: pickupTime,
		initialDropoffTime: dropoffTime,
		initialCustCountryCode: country,
	};
}

const slugOf = (place: CarPlace) => pickupOf(place)._slug;

/** The same search on the partner's site, which knows places by their names. */
export function carSearchRedirectOf(
	{ carsSource, carsDestination, carsFromDate, carsToDate }: SearchForm,
	{ pickupTime, dropoffTime }: CarSearchDetails,
): CarSearchRedirectParams | undefined {
	if (!carsSource) return undefined;
	const pickup = CarSuggestionTitle(carsSource);
	return {
		pickup_city: pickup,
		dropoff_city: CarSuggestionTitle(carsDestination) || pickup,
		pickup_date: DateFormatter.carsSearchApiFormat(`${carsFromDate}T${pickupTime}`),
		dropoff_date: DateFormatter.carsSearchApiFormat(`${carsToDate}T${dropoffTime}`),
	};
}
