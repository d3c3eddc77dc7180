import { DateFormatter } from '@/core/dates/DateFormatter';
import { DateAddingDays } from '@/core/dates/dayPredicates';
import { defaultHotelStayLength } from '@/core/searches/defaultSearchDates';
import type { RecentHotelSearch } from '@/core/searches/RecentSearch';
import type { PickedSearch } from '@/core/searches/SuggestionProps';
import type { SearchForm } from '../form/SearchForm';

/** The search that the hotel form describes, as the device remembers it; undefined without a city. */
export function recentHotelSearchOf(form: SearchForm): RecentHotelSearch | undefined {
	const { hotelsDestination: city } = form;
	return (
		city && {
			ID: city.objectID,
			destination_city: city.city,
			checkin_date: form.hotelsFromDate,
			checkout_date: form.hotelsToDate,
			rooms: form.numberOfRooms,
			passengers: form.hotelsPassengers,
			suggestionCoords: city._geoloc,
		}
	);
}

export type CityForTonight = Extract<PickedSearch, { type: 'nearest' }>['meta'];

/** From today to tomorrow, for the guests of the form. */
export function hotelSearchForTonight(
	city: CityForTonight,
	{ numberOfRooms, hotelsPassengers }: SearchForm,
): RecentHotelSearch {
	const today = DateFormatter.dateNowApiFormat();
	return {
		...city,
		checkin_date: today,
		checkout_date: DateAddingDays(today, defaultHotelStayLength),
		rooms: numberOfRooms,
		passengers: hotelsPassengers,
	};
}
