import type { RecentHotelSearch } from './RecentSearch';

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
