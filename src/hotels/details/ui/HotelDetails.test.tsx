/*
 * Drives the whole hotel screen through rendered navigation, with the backend replaced by a spy on
 * Router.requestJSON. Each test sets what the details request answers through the shared variable
 * "details", opens the screen with a stay, taps texts and then looks at the screen, the current
 * route or the recorded requests. The setup before each test restores the clock, the recorded
 * calls and the default answer, so tests may overwrite them freely.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { cache, openScreen, renderScreen } from '@test/renderScreen';
import { act, fireEvent, screen } from '@testing-library/react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { backendAddress } from '@/core/backend/backendAddress';
import { Router } from '@/core/backend/Router';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { setErrorReporter } from '@/core/errors';
import { navigationRef } from '@/navigation/navigation';
import { simulatedDevice } from '@/platform/browser/simulatedDevice';
import type { showRoomAndGuestNumberSelection } from '@/ui/travelers/RoomAndGuestNumberSelection';
import { requestHotelDetails } from '../data/hotelDetails';
import type { HotelDetailsParams } from '../routes';
import { HotelDetails } from './HotelDetails';
import { RoomDetails } from './rooms/RoomDetails';

jest.mock('@/platform/maps/canDrawMaps', () => ({ canDrawMaps: () => false }));
// Its "Done" is tapped at once.
jest.mock('@/ui/travelers/RoomAndGuestNumberSelection', () => ({
	// Confirms the numbers it was opened with, so a tap on the guests chooses them without
	// changing them.
	showRoomAndGuestNumberSelection: (shown: Parameters<typeof showRoomAndGuestNumberSelection>[0]) =>
		shown.onDone(shown.numberOfRooms, shown.passengers),
}));

/**
 * The booking screen is a stub: the tests need only its route name and params.
 */
const HotelsBookFlow = createNativeStackNavigator({ screens: { HotelsBook: () => null } });
const InnerModal = createNativeStackNavigator({ screens: { RoomDetails } });

/**
 * What a list of hotels knows about one: no rooms, description or street address.
 */
const listed = {
	id: 1,
	name: 'Sea View',
	location: { lat: 1, lng: 2 },
	amenity_codes: [],
	photos: [],
	ratings: {},
	city: 'Bath',
};

const room = (title: string, contract_page_url = '/api/sell.php?room=1') => ({
	ppn_bundle: title,
	title,
	price_details: { display_price: 100, display_total: 220 },
	contract_page_url,
});
/**
 * Spreading the array into an object keys the rooms by position, so two rooms arrive as { 0: …, 1:
 * … }. Another test sends rate_data as a real list.
 */
const detailsWith = (...rooms: ReturnType<typeof room>[]) => ({
	...listed,
	inventory_data: { partner: { source: 'PARTNER', rate_data: { ...rooms } } },
});

const request = jest.spyOn(Router, 'requestJSON');
const openPage = jest.spyOn(InAppBrowser, 'openTarvolinRedirect').mockResolvedValue();

/**
 * Called anew for every details request, so assigning it in the middle of a test changes the next
 * answer without touching the spy.
 */
let details: () => Promise<object>;
beforeEach(() => {
	// The clock stands a week before the check-in of the stay below. With advanceTimers it keeps
	// moving along with real time, which the waiting "find" queries depend on.
	jest.useFakeTimers({ now: new Date('2030-05-01T12:00:00'), advanceTimers: true });
	// Forgets the recorded calls but keeps implementations, so openPage still resolves. The one of
	// request is set again below, since some tests replace it.
	jest.clearAllMocks();
	setErrorReporter(() => {});
	details = async () => detailsWith(room('Attic'));
	request.mockImplementation(async (type) => (type === 'HOTEL_DETAILS' ? details() : {}));
});
/**
 * The data of the requests of one type, in the order they were made; the last one belongs to the
 * latest search.
 */
const asked = (type: string) =>
	request.mock.calls.flatMap(([one, data]) => (one === type ? data : []));

const stay = { hotelId: 1, checkin: '2030-05-08', checkout: '2030-05-11' };

async function open(params: Partial<HotelDetailsParams> = {}) {
	renderScreen({ Tab: () => null, HotelDetails, HotelsBookFlow, InnerModal });
	await openScreen('HotelDetails', { ...stay, ...params });
}
/**
 * The asynchronous act lets promises started by the tap settle before the test goes on.
 */
const tap = (text: string) => act(async () => fireEvent.click(screen.getByText(text)));

test('a failure is shown once, and the request is repeated only by a tap', async () => {
	details = async () => Promise.reject(new Error('Timeout'));
	await open();
	await screen.findByText('Retry');
	expect(screen.queryByText(/No rooms/)).toBeNull();
	expect(asked('HOTEL_DETAILS')).toHaveLength(1);
	// Reviews are part of what is drawn only once there are details, so a failure must not ask for
	// them.
	expect(asked('HOTEL_REVIEWS')).toHaveLength(0);

	details = async () => detailsWith(room('Attic'));
	await tap('Retry');
	await screen.findByText('Attic');
	expect(asked('HOTEL_DETAILS')).toHaveLength(2);
});

test('the expanded list of rooms survives refreshes and their failures, but not a new stay', async () => {
	// With 22 rooms in all, the last one is visible only in the expanded list, which makes
	// "Cellar" the sign of expansion.
	const between = Array.from({ length: 20 }, (_, floor) => room(`Floor ${floor}`));
	details = async () => detailsWith(room('Attic'), ...between, room('Cellar'));
	await open({ hotel: listed });
	await screen.findByText('Attic');
	await tap('Show More Rooms');
	await screen.findByText('Cellar');
	for (const fails of [false, true]) {
		if (fails) details = async () => Promise.reject(new Error('Timeout'));
		// Kept outside act so that the list can be checked once after the refresh has begun and
		// again after it has ended, in success and in failure.
		let refresh = Promise.resolve();
		await act(async () => {
			refresh = cache.invalidateQueries({ queryKey: ['HOTEL_DETAILS'] });
		});
		screen.getByText('Cellar');
		await act(() => refresh);
		screen.getByText('Cellar');
		// Details that are already there outrank the error of a refresh.
		expect(screen.queryByText('Retry')).toBeNull();
	}
	details = async () => detailsWith(room('Attic'), room('Cellar'));
	// Another check-out gives the list of rooms a new key, so it starts collapsed again and hides
	// "Cellar".
	await openScreen('HotelDetails', { ...stay, checkout: '2030-05-12' });
	await screen.findByText('Attic');
	expect(screen.queryByText('Cellar')).toBeNull();
});

test.each([
	['failed', async () => Promise.reject(new Error('Timeout'))],
	['refused', async () => ({ success: false, message: 'no_access' })],
])('reviews whose request has %s can be loaded again', async (_, answer) => {
	// Only the reviews go wrong here; requests of other types are answered with the details.
	request.mockImplementation(async (type) => (type === 'HOTEL_REVIEWS' ? answer() : details()));
	await open();
	await screen.findByText('Retry');
	// A failed request must not look like a hotel that nobody has reviewed.
	expect(screen.queryByText('No reviews available.')).toBeNull();
	// Replaces the implementation for all types, so the repeated request finds an empty reply,
	// which does mean no reviews.
	request.mockResolvedValue({});
	await tap('Retry');
	await screen.findByText('No reviews available.');
});

test('a hotel stays described if its rooms for another stay cannot be loaded', async () => {
	await open();
	await screen.findByText('Attic');
	details = async () => Promise.reject(new Error('Timeout'));
	await openScreen('HotelDetails', { ...stay, checkout: '2030-05-12' });
	await screen.findByText('Retry');
	// The name may be drawn in several places, where getByText would throw.
	expect(screen.getAllByText('Sea View')).not.toHaveLength(0);
	expect(screen.queryByText('Attic')).toBeNull();
});

test('a hotel opens even if its empty texts were sent as lists', async () => {
	// Takes price_details apart so that a promo can be added to the amounts without losing them.
	const { price_details, ...attic } = room('Attic');
	const rate = {
		...attic,
		price_details: { ...price_details, promo: { title: [] } },
		details_summary: { is_cancellable: true, cancellableUntil: [] },
	};
	// An empty list is truthy in JavaScript, so checking texts for mere presence would let these
	// through and draw "until" without a date.
	const inventory_data = { own: { source: 'TARVOLIN', rate_data: [rate] } };
	details = async () => ({ ...listed, city: [], description: [], inventory_data });
	await open();
	await screen.findByText('Attic');
	expect(screen.queryByText(/until/)).toBeNull();
});

test.each([
	['a list', listed, ['Bath', 'Bath']],
	['a link', undefined, []],
])('a hotel opened from %s is reported with the known data', async (_, hotel, cities) => {
	// The details name the city in both cases, yet two reports are expected for a hotel from a
	// list and none for one from a link.
	const report = jest.spyOn(AnalyticsHelper, 'addHotelViewItemEvent').mockReturnValue();
	await open({ hotel });
	await screen.findByText('Attic');
	expect(report.mock.calls.map(([{ city }]) => city)).toEqual(cities);
});

test('a link to another hotel resets the screen', async () => {
	await open({ rooms: 2 });
	await screen.findByText('Attic');
	screen.getByText('2 rooms, 1 guest');
	details = async () => ({ ...detailsWith(room('Cellar')), id: 2, name: 'Hill View' });
	// Gives no number of rooms, so the two rooms of the first link must not carry over: the guests
	// read "1 room, 1 guest" again.
	await openScreen('HotelDetails', { hotelId: 2, checkin: '2030-06-01', checkout: '2030-06-02' });
	await screen.findByText('Cellar');
	screen.getByText('1 room, 1 guest');
	screen.getByText('Jun 1');
	expect(asked('HOTEL_REVIEWS')).toEqual([{ hotel_id: 1 }, { hotel_id: 2 }]);
});

test('after a link without guests, rooms for the shown guest are loaded when that is chosen', async () => {
	await open();
	await screen.findByText('Attic');
	await tap('Search');
	// The guests on screen are only a default so far, so this search equals the first and sends
	// nothing.
	expect(asked('HOTEL_DETAILS')).toHaveLength(1);
	await tap('1 room, 1 guest');
	await tap('Search');
	const one = { num_rooms: 1, numAdults: 1, numChildren: 0 };
	// Confirming the same default turns it into a choice, and now the request carries the numbers.
	expect(asked('HOTEL_DETAILS').at(-1)).toMatchObject(one);
});

test.each([
	['/api/sell.php?room=1', true],
	[`${backendAddress()}/api/sell.php?room=1`, true],
	['https://partner.example/room?x=1', false],
])('a room sold at %s is booked in the app: %s', async (link, isOurs) => {
	details = async () => ({
		...detailsWith(room('Attic', link)),
		address: '5 Elm St',
		country: 'UK',
	});
	await open({ hotel: listed });
	await screen.findByText('Attic');
	await tap('Reserve');
	const { name, params } = navigationRef.getCurrentRoute() ?? {};
	// A relative link and one that starts with the backend's address lead to the booking screen.
	// The partner's link is opened by InAppBrowser instead, and the route stays as it was.
	expect(openPage.mock.calls).toEqual(isOurs ? [] : [[link]]);
	expect(name).toBe(isOurs ? 'HotelsBook' : 'HotelDetails');
	if (isOurs) {
		// The address is joined from street, city and country.
		expect(params).toMatchObject({
			link,
			ppn_bundle: 'Attic',
			numberOfRooms: 1,
			details: { address: '5 Elm St, Bath, UK' },
		});
	}
});

test('a second tap on a room whose details are closing doesn’t select it again', async () => {
	const link = 'https://partner.example/room?x=1';
	details = async () => detailsWith(room('Attic', link));
	await open();
	await screen.findByText('Attic');
	await tap('More Details');
	// Looked up once and reused, because both clicks have to land in the same act, before the
	// closing screen is gone.
	const select = screen.getByRole('button', { name: 'Reserve' });
	await act(async () => {
		for (const _ of [1, 2]) fireEvent.click(select);
	});
	expect(openPage.mock.calls).toEqual([[link]]);
});

test('a room left open until its day has passed gives way to the rooms of today', async () => {
	await open();
	await screen.findByText('Attic');
	await tap('More Details');
	expect(navigationRef.getCurrentRoute()?.name).toBe('RoomDetails');
	// The day after check-in but still before check-out, so the stay can be shortened to begin
	// today: May 8 becomes May 9.
	jest.setSystemTime(new Date('2030-05-09T08:00:00'));
	// Coming back to the foreground is what makes the app notice the new day; moving the clock
	// alone triggers nothing here.
	await act(async () => simulatedDevice.set({ appState: 'background' }));
	await act(async () => simulatedDevice.set({ appState: 'active' }));
	expect(navigationRef.getCurrentRoute()?.name).toBe('HotelDetails');
	expect(asked('HOTEL_DETAILS').at(-1)).toMatchObject({ checkin: '2030-05-09' });
});

test.each([
	[{ success: true, amenity_map: {} }, 'a failure'],
	[{ name: 'Sea View' }, 'Sea View'],
	[{ inventory_data: {} }, ''],
])('%j is %s', async (reply, outcome) => {
	details = async () => reply;
	const answer = requestHotelDetails({ hotel_id: 1, checkin: '', checkout: '' });
	// A rejection is turned into a text, so one expectation covers both outcomes. A reply that
	// reports success but says nothing about a hotel has to fail.
	expect(await answer.then(({ name }) => name).catch(() => 'a failure')).toBe(outcome);
});
