import { DateFormatter } from '@/core/dates/DateFormatter';
import { DateAddingDays } from '@/core/dates/dayPredicates';
import type { RecentHotelSearch } from '@/core/searches/RecentSearch';
import { defaultHotelStayLength } from '../defaultSearchDates';
import type { SearchForm } from '../form/SearchForm';
import type { PickedSearch } from '../SuggestionProps';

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

/** What opens the hotel results. */
export const hotelSearchParamsOf = (search: RecentHotelSearch) => ({
	initialCityName: search.destination_city,
	initialCityID: Number.parseInt(search.ID, 10),
	initialCheckinDate: search.checkin_date,
	initialCheckoutDate: search.checkout_date,
	rooms: search.rooms,
	adults: search.passengers.adults,
	children: search.passengers.children,
	suggestionCoords: search.suggestionCoords,
});
