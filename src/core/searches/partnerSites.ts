import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { buildSettings } from '@/core/constants/buildSettings';
import { CARS_SEARCH_URL, type CarSearchRedirectParams } from '@/core/links/outsideLinks';
import type { HotelSearch } from './HotelSearch';

/** Opens a car search on the partner's site. */
export const openCarSearchBrowser = (search: CarSearchRedirectParams) =>
	InAppBrowser.open(CARS_SEARCH_URL(search));

/** The partner needs ages, which the app doesn't ask for. */
const CHILD_AGE = 2;

/**
 * The address of a hotel search on the partner's site, through the tracker that credits the app.
 */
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
	// Every room needs an adult.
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

/** Opens a hotel search on the partner's site. */
export const openHotelSearchBrowser = ({
	city,
	checkin,
	checkout,
	rooms,
	passengers,
}: HotelSearch) =>
	InAppBrowser.open(
		generateHotelSearchUrl(
			city.city,
			checkin,
			checkout,
			rooms,
			passengers.adults,
			passengers.children,
		),
	);

/** One child and one or two adults per room; the last room takes the remaining guests. */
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
