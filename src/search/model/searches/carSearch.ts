/*
 * Builds a car search from the places of the search form and the chosen times, in one shape for
 * the app's own results and another for the partner's site. Both need a pick-up and treat a
 * missing drop-off as a return to the pick-up.
 */
import { DateFormatter } from '@/core/dates/DateFormatter';
import type { CarSearchRedirectParams } from '@/core/links/outsideLinks';
import type { CarPlace } from '@/core/places/CarPlace';
import { CarSuggestionTitle, pickupOf } from '@/core/places/CarPlace';
import type { CarSearchParams } from '@/core/searches/CarSearchParams';
import type { RentalTimes } from '@/core/searches/rentalTimes';
import type { SearchForm } from '../form/SearchForm';

/** The fields of the car form besides its places. */
export type CarSearchDetails = RentalTimes & Pick<CarSearchParams, 'initialCustCountryCode'>;

/** The car search for the app's own results; undefined without a pick-up. */
export function carSearchOf(
	{ carsSource, carsDestination }: SearchForm,
	details: CarSearchDetails,
): CarSearchParams | undefined {
	if (!carsSource) return undefined;
	// From here on the drop-off is a real place, so its name and slug come from the same source
	// and can't disagree.
	const dropoff = carsDestination ?? carsSource;
	return {
		initialPickupCityName: CarSuggestionTitle(carsSource),
		initialPickupCitySlug: slugOf(carsSource),
		initialDropoffCityName: CarSuggestionTitle(dropoff),
		initialDropoffCitySlug: slugOf(dropoff),
		...details,
	};
}

const slugOf = (place: CarPlace) => pickupOf(place)._slug;

/** The same search for the partner's site, which identifies places by name. */
export function carSearchRedirectOf(
	{ carsSource, carsDestination }: SearchForm,
	rental: CarSearchDetails,
): CarSearchRedirectParams | undefined {
	if (!carsSource) return undefined;
	const pickup = CarSuggestionTitle(carsSource);
	// Date and time are joined before formatting: "2030-05-02" and "09:30" become
	// "2030-05-02T09:30", which the formatter turns into "20300502T09:30".
	return {
		pickup_city: pickup,
		dropoff_city: CarSuggestionTitle(carsDestination) || pickup,
		pickup_date: DateFormatter.carsSearchApiFormat(
			`${rental.initialPickupDate}T${rental.initialPickupTime}`,
		),
		dropoff_date: DateFormatter.carsSearchApiFormat(
			`${rental.initialDropoffDate}T${rental.initialDropoffTime}`,
		),
	};
}
