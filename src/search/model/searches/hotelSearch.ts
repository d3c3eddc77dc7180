import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { buildSettings } from '@/core/constants/buildSettings';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { DateAddingDays } from '@/core/dates/dayPredicates';
import type { RecentHotelSearch } from '@/core/searches/RecentSearch';
import type { SearchForm } from '../form/SearchForm';
import { defaultHotelStayLength } from '../form/searchDates';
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

/** The partner asks for an age and the app for none. */
const CHILD_AGE = 2;

/** A hotel search on the partner's site, by way of the tracker that credits the app. */
export function generateHotelSearchUrl(
	cityName: string,
	checkin: string,
	checkout: string,
	rooms = 1,
	adults = 2,
	children = 0,
): string {
	const { hotelPartnerOrigin, hotelClickTrackerOrigin, hotelCampaignReference } = buildSettings;
	const guests = {
		rooms: rooms > 0 ? rooms : 1,
		adults: adults > 0 ? adults : 2,
		children: Math.max(children, 0),
	};
	// Nobody sleeps in a room without an adult.
	const numberOfRooms = Math.min(guests.rooms, guests.adults);
	const search = [
		`${hotelPartnerOrigin}/go/hotel/search/Destination/${checkin}/${checkout}`,
		'?SearchType=Destination',
		`&CityName=${encodeURIComponent(cityName).toLowerCase()}`,
		`&NumRoom=${numberOfRooms}`,
		travelersUrlParams(numberOfRooms, guests.adults, guests.children),
	].join('');
	return `${hotelClickTrackerOrigin}/click/camref:${hotelCampaignReference}/destination:${encodeURIComponent(search)}`;
}

/** Shows a hotel search on the partner's site. */
export const openHotelSearchBrowser = (search: RecentHotelSearch) =>
	InAppBrowser.open(
		generateHotelSearchUrl(
			search.destination_city,
			search.checkin_date,
			search.checkout_date,
			search.rooms,
			search.passengers.adults,
			search.passengers.children,
		),
	);

/** One child a room and one or two adults; the last room takes whoever is left. */
function travelersUrlParams(rooms: number, adults: number, children: number): string {
	const adultsPerRoom = adults >= 2 * rooms ? 2 : 1;
	return Array.from({ length: rooms }, (_, index) => {
		const room = index + 1;
		const isLast = room === rooms;
		const roomAdults = isLast ? adults - adultsPerRoom * index : adultsPerRoom;
		const childrenLeft = Math.max(0, children - index);
		const roomChildren = isLast ? childrenLeft : Math.min(1, childrenLeft);
		const ages = Array.from(
			{ length: roomChildren },
			(_child, child) => `&Rm${room}child${child + 1}age=${CHILD_AGE}`,
		);
		return `&NumAdult${room}=${roomAdults}&NumChild${room}=${roomChildren}${ages.join('')}`;
	}).join('');
}
