/*
 * Checks which screen and parameters a link's path gives, without rendering anything. The main
 * table runs each path through getStateFromPath, flattens the nested result with `open`, and asks
 * the Android intent filters of the build configuration whether the same page would reach the app
 * at all. The clock and the remembered hotel dates are set before each test, because past or
 * missing dates in a link are replaced with their help. Further tests cover remote switches,
 * limits, faulty values and unwanted parameters.
 */
import { Config } from '@/core/config/Config';
import { Passengers } from '@/core/passengers/Passengers';
import { mapAirportCodeToSuggestion } from '@/core/places/makeFlightSuggestion';
import { rememberHotelDates } from '@/core/searches/lastHotelSearch';
import { getStateFromPath } from './getStateFromPath';

beforeEach(() => {
	// Local time, late in the evening: in zones two or more hours behind UTC, the UTC date is
	// already 11 March, so taking today's date from it would break the expected 2025-03-10.
	jest.useFakeTimers({ now: new Date('2025-03-10T22:00') });
	// Hotel paths without dates are expected to get exactly these.
	rememberHotelDates({ checkin: '2025-04-01', checkout: '2025-04-03' });
});

type Place = { screen?: string; params?: Place };

/** The screen that a path opens, with its parent navigators and parameters. */
function open(path: string) {
	// Targets outside the tabs come with Tab beneath them, so the last route is the one that was
	// asked for.
	const target = getStateFromPath(path)?.routes.at(-1);
	if (!target) return undefined;
	const names = [target.name];
	let params: Place | undefined = target.params;
	// Each level names its child in `screen`. For a flight this collects Tab, SearchTab and
	// Flights, and stops at the flight's own parameters; `initial` and `pop` stay behind on the
	// level above.
	while (params?.screen) {
		names.push(params.screen);
		params = params.params;
	}
	// The round trip leaves plain data: undefined values vanish and class instances lose their
	// type, which toEqual doesn't compare.
	return [names.join(' > '), JSON.parse(JSON.stringify(params ?? {}))];
}

const webSite = 'https://tarvolin.example';

async function readBuildConfig() {
	// Browsers copy the address with a closing "/".
	process.env.TARVOLIN_WEB_SITE_ORIGIN = `${webSite}/`;
	// Imported only here, as a static import would run before the variable is set. Later calls get
	// the module that is already loaded.
	return (await import('../../../app.config')).default;
}

/** Whether Android opens this page of the web site in the app. */
async function isOpenedOnAndroid(page: string) {
	const { android } = await readBuildConfig();
	// `pathname` leaves out the query and fragment, and has the leading slash that many rows of
	// the table lack.
	const { pathname } = new URL(page, webSite);
	return android?.intentFilters
		?.flatMap(({ data = [] }) => data)
		.some(
			({ path, pathPrefix }) =>
				pathname === path || (pathPrefix !== undefined && pathname.startsWith(pathPrefix)),
		);
}

const complaints = () => {
	const texts = jest.mocked(console.warn).mock.calls.map(([text]) => text);
	jest.mocked(console.warn).mockClear();
	return texts;
};

const [NYC, LAX] = ['NYC', 'LAX'].map((code) => mapAirportCodeToSuggestion(code));
const search = { passengers: new Passengers(), needsUpdate: true };
/**
 * A departure before today moves to today. A same-day return moves with it; another return that
 * would no longer be later is set two days after, so 2025-03-01/2025-03-10 gives
 * 2025-03-10/2025-03-12. The table expects no pending trip once the dates have moved.
 */
const flight = { srcSuggestion: NYC, dstSuggestion: LAX, filters: null, ...search };
/**
 * The slug new-york-hotels must give the name New York, and `rooms=x` falls back to 1. A stay
 * needs a night, so 2025-03-01/2025-03-10 becomes 2025-03-10/2025-03-11.
 */
const hotels = {
	city: { objectID: '123', city: 'New York' },
	rooms: 1,
	passengers: new Passengers(2),
};
/**
 * 1030 is read as 10:30, and `noon`, which isn't in that form, gives 12:00. A drop-off that isn't
 * after the moved pick-up day is set a week after it, on 2025-03-17, unless both were on the same
 * day.
 */
const car = {
	initialPickupCityName: 'New York',
	initialPickupCitySlug: 'new-york-ny',
	initialPickupTime: '10:30',
	initialDropoffCityName: 'Boston',
	initialDropoffCitySlug: '42.3,-71',
	initialDropoffTime: '12:00',
};

const Search = 'Tab > SearchTab > Search';
const Flights = 'Tab > SearchTab > Flights';
const Wildcard = 'Tab > SearchTab > WildcardFlights';
const HotelsList = 'Tab > SearchTab > Hotels > HotelsList';
const HotelDetails = 'Tab > SearchTab > Hotels > HotelDetails';
const CarsList = 'Tab > SearchTab > Cars > CarsList';
const Bookings = 'Tab > TripsTab > Trips > TripsBookings';

test.each<[string, string, object?]>([
	['home', 'Tab > FlightsTab > Dashboard'],
	['/account', 'Tab > AccountTab > Account'],
	['me', 'Tab > AccountTab > Preferences'],
	['me/bookings?utm_source=mail', Bookings, { selectedSection: 'current' }],
	['me/bookings/past', Bookings, { selectedSection: 'past' }],
	['me/alerts/', 'Tab > TripsTab > Trips > Favorites'],
	['me/promotions', 'Tab > AccountTab > Account'],
	['me/payments', 'Tab > AccountTab > Account'],
	['deployment/KEY', 'Tab > AccountTab > DevDeploymentConfig', { id: 'KEY' }],

	['flights', Search, { viewType: 1 }],
	['/cars?utm_source=mail', Search, { viewType: 2 }],
	['hotels', Search, { viewType: 0 }],
	['search/flights?src=NYC', Search, { viewType: 1, src: 'NYC' }],
	['search/boats', Search],
	['flights/NYC', Search, { viewType: 1, src: 'NYC' }],
	['/flights/NYC/LAX?utm_source=mail', Search, { viewType: 1, src: 'NYC', dst: 'LAX' }],

	['flights/NYC/LAX/2030-01-10', Flights, { ...flight, departureDate: '2030-01-10' }],
	[
		'flights/NYC/LAX/2020-01-10/2020-01-12#trip=AA1,BB2',
		Flights,
		{ ...flight, departureDate: '2025-03-10', returnDate: '2025-03-12' },
	],
	[
		'flights/NYC/LAX/2030-01-10/2030-01-10#trip=AA1,BB2',
		Flights,
		{
			...flight,
			departureDate: '2030-01-10',
			returnDate: '2030-01-10',
			pendingTrip: 'AA1,BB2',
		},
	],
	[
		'flights/NYC/LAX/2025-03-01/2025-03-01',
		Flights,
		{ ...flight, departureDate: '2025-03-10', returnDate: '2025-03-10' },
	],
	[
		'flights/NYC/LAX/2025-03-01/2025-03-10',
		Flights,
		{ ...flight, departureDate: '2025-03-10', returnDate: '2025-03-12' },
	],
	[
		'flights/NYC/LAX/2030-01-10?adults=2&infants_lap=1&children=0&fare_class=business#trip=AA1,BB2',
		Flights,
		{
			...flight,
			departureDate: '2030-01-10',
			passengers: new Passengers(2, 0, 1),
			fareClass: 'business',
			pendingTrip: 'AA1,BB2',
		},
	],
	[
		`flights/NYC/LAX/2030-01-10?filters=${encodeURIComponent(encodeURI('{"price":200}'))}`,
		Flights,
		{ ...flight, departureDate: '2030-01-10', filters: { price: 200 } },
	],
	[
		'flights/NYC/2030-01-10/2030-01-12',
		Wildcard,
		{ srcSuggestion: NYC, ...search, departureDate: '2030-01-10', returnDate: '2030-01-12' },
	],
	['flights/book/to-KEN_1', 'FlightsBookFlow > FlightsBookWithTinyWrapper', { tiny: 'to-KEN_1' }],

	[
		'hotels/123/new-york-hotels/2030-01-10/2030-01-12?adults=3&rooms=x',
		HotelsList,
		{
			...hotels,
			checkin: '2030-01-10',
			checkout: '2030-01-12',
			passengers: new Passengers(3),
		},
	],
	[
		'hotels/123/new-york-hotels/2025-03-01/2025-03-10',
		HotelsList,
		{ ...hotels, checkin: '2025-03-10', checkout: '2025-03-11' },
	],
	[
		'hotels/123/new-york-hotels',
		HotelsList,
		{ ...hotels, checkin: '2025-04-01', checkout: '2025-04-03' },
	],
	[
		'hotel/7/the-plaza/2025-03-01/2025-03-15',
		HotelDetails,
		{ hotelId: 7, hotelName: 'The Plaza', checkin: '2025-03-10', checkout: '2025-03-15' },
	],
	[
		'hotel/7/the-plaza',
		HotelDetails,
		{ hotelId: 7, hotelName: 'The Plaza', checkin: '2025-04-01', checkout: '2025-04-03' },
	],
	[
		'hotel/reservation#trip-number=123&email=ada+trips@a.example',
		'InnerModal > HotelBookConfirmation',
		{ booking_id: '123', email: 'ada+trips@a.example' },
	],
	[
		'cars/new-york/new-york-ny/2025-03-01/1030/boston/42.3,-71/2025-03-05/noon',
		CarsList,
		{ ...car, initialPickupDate: '2025-03-10', initialDropoffDate: '2025-03-17' },
	],
	[
		'cars/new-york/new-york-ny/2025-03-01/1030/boston/42.3,-71/2025-03-01/1200',
		CarsList,
		{ ...car, initialPickupDate: '2025-03-10', initialDropoffDate: '2025-03-10' },
	],
	[
		'cars/new-york/new-york-ny/2025-03-01/1030/boston/42.3,-71/2025-03-10/1200',
		CarsList,
		{ ...car, initialPickupDate: '2025-03-10', initialDropoffDate: '2025-03-17' },
	],
	[
		'car/reservation/a%40b.example/X1',
		'CarsBookFlow > CarsBookConfirmation',
		{ email: 'a@b.example', reference: 'X1' },
	],

	['login?onClose=1&showLogin=1', 'InnerModal > Auth'],
	['feedback/quick_action', 'InnerModal > Feedback', { source: 'quick_action' }],
	['rewards/summary', 'InnerModal > Rewards > Summary'],
	['guarantee#miami', 'InnerModal > GuaranteeLanding', { location: 'miami' }],
	['guarantee#new-york#x', 'InnerModal > GuaranteeLanding', { location: 'new-york' }],
	['guarantee?mode=push', 'InnerModal > GuaranteeLanding', { mode: 'push' }],
	['stories/NYC', 'Stories', { city: 'NYC' }],
	['tarvguesser/winner', 'TarvGuesserResultsPopup'],
])('%s', async (path, screen, params = {}) => {
	expect(open(path)).toEqual([screen, params]);
	// A path that the app knows but no filter covers would stay in the browser, so the links and
	// the filters must change together.
	expect(await isOpenedOnAndroid(path)).toBe(true);
});

test('screens with invented data open only with their remote switches', () => {
	jest.spyOn(Config, 'getBooleanValue').mockReturnValue(true);
	expect(open('me/promotions')).toEqual(['Tab > AccountTab > Promotions', {}]);
	expect(open('me/payments')).toEqual(['Tab > AccountTab > PaymentMethods', {}]);
});

// Filters compare beginnings as plain text: a prefix /car would also take /careers, and /me would
// take /media.
test.each(['/', '/careers', '/media', '/guarantee/claim', '/activate/123456'])(
	'%s stays in the browser',
	async (page) => expect(await isOpenedOnAndroid(page)).toBe(false),
);

test('a build knows the beginning of its links', async () => {
	const { extra } = await readBuildConfig();
	expect(extra?.settings.webSiteOrigin).toBe(webSite);
});

// Passengers takes adults, children, lap infants and seat infants in this order. Both results come
// to nine travellers: 8 + 1, and 2 + 3 + 2 + 2.
test.each([
	['adults=99&children=99&infants_lap=99', new Passengers(8, 1)],
	['adults=2&children=3&infants_lap=9&infants_seat=9', new Passengers(2, 3, 2, 2)],
])('a link is limited to the travellers that the form allows: %s', (query, passengers) => {
	expect(open(`flights/NYC/LAX/2030-01-10?${query}`)?.[1]).toMatchObject({ passengers });
});

test('infants count as children where they are not supported', () => {
	// Only the first switch that is read returns false, so this link must read the one for infants
	// before any other.
	jest.spyOn(Config, 'getBooleanValue').mockReturnValueOnce(false);
	expect(open('flights/NYC/LAX/2030-01-10?adults=2&infants_lap=1')?.[1]).toMatchObject({
		passengers: new Passengers(2, 1),
	});
});

// 30 February has the right form but doesn't exist. The pattern's closing `$` proves that nothing
// follows the first part of the path in the report. The last path can't be decoded; the wording of
// that error depends on the engine, so only the ending is checked.
test.each([
	['flights/NYC/LAX/2030-02-30', 'Invalid date: 2030-02-30 in flights'],
	['flights/NYC/LAX/2030-01-10/soon?session=secret', 'Invalid date: soon in flights'],
	['hotels/abc/new-york/2030-01-10/2030-01-12', 'Invalid number: abc in hotels'],
	['car/book/%E0%A4%A', 'in car'],
])('%s opens nothing and is reported', (path, complaint) => {
	expect(open(path)).toBeUndefined();
	expect(complaints()).toEqual([expect.stringMatching(new RegExp(`${complaint}$`))]);
});

/** Every path with odd values, and with query parameters that links must not set. */
const oddLinks = [
	'home',
	'me/promotions',
	'deployment/?',
	'search/?',
	'flights/?',
	'flights/?/?',
	'flights/?/?/?/?',
	'flights/book/?',
	'hotels/?/?/?/?',
	'hotel/?/?/?/?',
	'hotel/reservation',
	'cars/?/?/?/?/?/?/?/?',
	'car/book/?',
	'car/reservation/?/?',
	'login',
	'feedback/?',
	'stories/?/?',
	'newsletters/?',
	'rewards/?',
	'?',
	'?/?',
].flatMap((path) =>
	[
		'',
		'..',
		'%2e%2e%2f',
		'%',
		'%00',
		'__proto__',
		'constructor',
		'DevSettings',
		'0',
		'-1',
		'1e99',
		'2030-01-10',
		'0000-00-00',
		'9999-12-31',
		'<script>',
		'%F0%9F%9B%AB',
		'x'.repeat(9999),
	].map((value) => path.replaceAll('?', value)),
);
/**
 * `screen`, `params` and `state` would steer a nested navigator if they were copied into a
 * screen's parameters.
 */
const intruders = [
	'onClose',
	'onApplyCode',
	'repository',
	'bypassFeatureFlagCheck',
	'reservation',
	'closeAction',
	'hotel',
	'initialResponse',
	'data',
	'screen',
	'state',
	'params',
	'__proto__',
];

test(`${oddLinks.length} odd links open a known screen or nothing, and pass no unknown parameters`, () => {
	const query = intruders.map((name) => `${name}=intruder`).join('&');
	for (const path of oddLinks) {
		// The intruders come in both the query and the fragment. `%25` decodes to a lone `%`,
		// which is neither JSON nor decodable again.
		const state = getStateFromPath(`${path}?${query}&adults=NaN&filters=%25#${query}`);
		// A link that opens nothing passes too.
		const screens = state?.routes.map(({ name }) => name) ?? ['Tab'];
		expect(screens[0]).toBe('Tab');
		// JSON.stringify returns undefined when there is no state, hence the empty text.
		const text = JSON.stringify(state?.routes) ?? '';
		expect(text).not.toContain('intruder');
		// DevSettings may appear as a parameter's value, but not as the screen to open.
		expect(text).not.toMatch(/"screen":"(Dev(Settings|NetworkLogs)|EditTraveler|DeleteAccount)"/);
	}
	// Clears the warnings from paths such as `flights/%`, which can't be decoded.
	complaints();
});
