/*
 * Checks that the readers of server replies and stored data cope with damaged or oddly typed
 * values. Each entry in `cases` pairs a valid reply with a reader and lists paths into that reply.
 * The first test run spoils one path at a time in three ways and expects the rest to be shown
 * still; the second swaps in a value of the same meaning and expects no difference. Both use
 * `changed` to make an altered copy, so the samples can be shared between cases.
 */
import { readBookings } from '@/account/model/trips/Booking';
import { parseAddress } from '@/booking/data/parseAddress';
import { formatAddress } from '@/booking/model/BillingAddress';
import { readSavedTravelers } from '@/booking/model/savedTravelers';
import { readFoundCars } from '@/cars/model/CarOffer';
import { Router } from '@/core/backend/Router';
import { fieldsOf } from '@/core/backend/sentValues';
import { Config } from '@/core/config/Config';
import { ConfigUpdateHelper } from '@/core/config/ConfigUpdateHelper';
import { HotelsAPI } from '@/core/hotels/HotelsAPI';
import { Passengers } from '@/core/passengers/Passengers';
import { requestAutosuggest, requestCarHints, requestFlightHints } from '@/core/places/placeHints';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { SyncStorage } from '@/core/storage/SyncStorage';
import { makeTrips } from '@/core/trip/makeTrips';
import { sampleTrip } from '@/core/trip/sampleReply.fixture';
import { Trip } from '@/core/trip/Trip';
import { readProgram } from '@/core/user/SponsoredProgram';
import { User } from '@/core/user/User';
import { readFlightReservation } from '@/flights/checkout/model/FlightReservation';
import { readBookDetails } from '@/flights/checkout/model/readBookDetails';
import { requestBookingSession, requestFlightsView } from '@/flights/details/data/booking';
import { bookParamsOf } from '@/flights/details/model/booking';
import { readPricePoints } from '@/flights/results/model/PricePrediction';
import { readFlights } from '@/flights/results/model/results/SearchReply';
import { readGames } from '@/game/model/games';
import { readSettings } from '@/home/model/dashboard/SectionSettings';
import { offeredDeals, readDeals } from '@/home/model/deals/FlightDeal';
import { readItems, visibleNewsletters } from '@/home/model/newsletter/catalogue';
import { readStories } from '@/home/model/stories/StoryGroup';
import { moneyOf } from '@/hotels/details/model/checkout/HotelCheckoutState';
import { readHotelBook } from '@/hotels/details/model/HotelBook';
import { readHotelDetails } from '@/hotels/details/model/HotelDetails';
import { readReservation } from '@/hotels/details/model/HotelReservation';
import { readReviews } from '@/hotels/details/model/reviews';
import { clicksRowsOf, incomeRowsOf } from '@/rewards/model/statistics/chartRows';

interface Case {
	/** A valid reply. */
	sent: object;
	/** What the screens show of it. */
	read: (reply: object) => unknown;
	/** The expected result when the value at this path is missing. */
	without: Record<string, unknown>;
	/** Other values with the same meaning, by path. */
	same?: Record<string, unknown>;
}

const price_details = { display_price: 90, display_total: 180 };
const rules = [
	{ title: 'Pets', paragraph: 'None.' },
	{ title: 'Smoking', paragraph: 'Never.' },
];
const onlySmoking = ['Smoking: Never.'];
/**
 * Expected lines after damage to the first rule. Losing the whole rule drops its line, but losing
 * only its title or paragraph keeps the line with an empty text in that place.
 */
const withoutRules = {
	'important_information.0': onlySmoking,
	'important_information.0.title': [': None.', ...onlySmoking],
	'important_information.0.paragraph': ['Pets: ', ...onlySmoking],
	important_information: [],
};
/**
 * Turns each rule into one line of text to compare. A reader that returns nothing gives undefined
 * here, which the tests tell apart from the empty list of a reply without rules.
 */
const inWords = (read?: {
	important_information: readonly { title: string; paragraph: string }[];
}) => read?.important_information.map(({ title, paragraph }) => `${title}: ${paragraph}`);

const hotel = {
	id: 7,
	name: 'Inn',
	location: { lat: 1, lng: 2 },
	ratings: { review_rating: 8.3, star_rating: 3 },
	photos: ['a.jpg', 'b.jpg'],
	amenity_codes: [4, 5],
};
/**
 * Each result lists ratings, photos and amenity codes in that order, as both hotel readers below
 * return them. Only the damaged part differs from the full hotel: a lost photo leaves the other
 * one, and a lost list becomes an empty one.
 */
const hotelWithout = {
	'ratings.review_rating': [{ star_rating: 3 }, ['a.jpg', 'b.jpg'], [4, 5]],
	ratings: [{}, ['a.jpg', 'b.jpg'], [4, 5]],
	'photos.0': [hotel.ratings, ['b.jpg'], [4, 5]],
	photos: [hotel.ratings, [], [4, 5]],
	amenity_codes: [hotel.ratings, ['a.jpg', 'b.jpg'], []],
};
/**
 * Lists may arrive as objects with numbered keys and gaps: `{ 0: 'a.jpg', 2: 'b.jpg' }` has to
 * read as two photos in a row. Numbers may arrive as text, even within such a list.
 */
const sameHotel = {
	'ratings.review_rating': '8.3',
	photos: { 0: 'a.jpg', 2: 'b.jpg' },
	amenity_codes: { 0: '4', 3: 5 },
};
/**
 * The fields that every tested room starts from; the case for the rooms spreads its own rate over
 * them.
 */
const room = { ppn_bundle: 'a', contract_page_url: '/sell', price_details };

const offer = {
	contract_token: 'a',
	cc_required: false,
	types: ['car', 'small'],
	company: { name: 'Kestrel', logo: 'k.png' },
	car: { name: 'Yaris', transmission: 'Manual' },
	price: { total: '99.50' },
	pickup: { airport: 'JFK', lat: 40.6, lng: -73.8 },
	dropoff: { airport: 'JFK' },
};

/**
 * Makes a flight with a single segment that ends in LAX, so that two flights differ just in
 * airline and departure airport.
 */
const flight = (airline: string, airport: string) => ({
	count: 1,
	segments: [
		{
			airline,
			departure: { airport, time: '2030-05-01T08:00:00-04:00' },
			arrival: { airport: 'LAX', time: '2030-05-01T11:00:00-07:00' },
		},
	],
});

/**
 * Two return flights for one departure, both with a round trip price of 10, which the savings in
 * the search_lazy.php case are worked out from.
 */
const returns = ['b', 'c'].map((flight) => ({ flight, data: '', round_trip_price: 10 }));

const onePassenger = new Passengers();

/**
 * Makes the router resolve to the given reply whatever is requested. Readers that fetch for
 * themselves call this first, so their own request code runs as well.
 */
const answered = (reply: object) => jest.spyOn(Router, 'requestJSON').mockResolvedValue(reply);

const cases: Record<string, Case> = {
	'hotel_reservation.php': {
		sent: {
			itinerary: {},
			itinerary_details: {},
			hotel: {},
			price_details,
			important_information: rules,
		},
		read: (reply) => inWords(readReservation(reply)),
		without: withoutRules,
	},
	'the room of hotel_reservation.php': {
		sent: {
			itinerary: {},
			itinerary_details: { num_rooms: 2, num_nights: 3 },
			hotel: { country: 'US' },
			price_details,
		},
		// A missing number of rooms is read as 1, while a missing country has no substitute and
		// stays undefined.
		read(reply) {
			const { itinerary_details: room, hotel } = readReservation(reply);
			return [room.num_rooms, room.num_nights, hotel.country];
		},
		without: {
			'itinerary_details.num_rooms': [1, 3, 'US'],
			'hotel.country': [2, 3, undefined],
		},
		same: { 'itinerary_details.num_nights': '3' },
	},
	'hotel_book.php': {
		sent: { room_info: { price_details }, important_information: rules },
		read: (reply) => inWords(readHotelBook(reply, 'a')),
		without: withoutRules,
	},
	'the prices of hotel_book.php': {
		sent: {
			room_info: {
				benchmark_price: 100,
				num_nights: 2,
				price_details: { ...price_details, display_property_fee: 25 },
			},
		},
		// With everything present the total is 180 + 25 = 205 and the savings are 100 × 2 nights −
		// 180 = 20, so the property fee doesn't reduce the savings. A missing benchmark counts as
		// 0, which gives −180. Without the display total there are no figures at all, hence the
		// empty object as a fallback.
		read(reply) {
			const book = readHotelBook(reply, 'a');
			const { charges, savings } = book ? moneyOf(book) : {};
			return [charges?.total, savings];
		},
		without: {
			'room_info.benchmark_price': [205, -180],
			'room_info.price_details.display_property_fee': [180, 20],
			'room_info.price_details.display_total': [undefined, undefined],
		},
		same: {
			'room_info.benchmark_price': '100',
			'room_info.price_details.display_property_fee': '25.00',
			'room_info.price_details.display_total': '180.00',
		},
	},
	'hotel_search.php': {
		sent: { hotels: [hotel] },
		// Flattening turns the one hotel into the same three entries that the hotel_detail.php
		// case returns. Both can then share `hotelWithout` and `sameHotel`, here with `hotels.0.`
		// put before each path.
		async read(reply) {
			answered(reply);
			const { hotels } = await HotelsAPI.fetchResults({ checkin: '', checkout: '' });
			return hotels.flatMap(({ ratings, photos, amenity_codes }) => [
				ratings,
				photos,
				amenity_codes,
			]);
		},
		without: Object.fromEntries(
			Object.entries(hotelWithout).map(([path, left]) => [`hotels.0.${path}`, left]),
		),
		same: Object.fromEntries(
			Object.entries({ ...sameHotel, id: '7', 'location.lat': '1' }).map(([path, value]) => [
				`hotels.0.${path}`,
				value,
			]),
		),
	},
	'hotel_detail.php': {
		sent: hotel,
		// The reply is the hotel itself, so the shared paths apply without a prefix.
		read(reply) {
			const { ratings, photos, amenity_codes } = readHotelDetails(reply, 7);
			return [ratings, photos, amenity_codes];
		},
		without: hotelWithout,
		same: sameHotel,
	},
	'the rooms of hotel_detail.php': {
		sent: {
			bedding_data: { bed_0: { bed_count: 2, bed_type: 'queen' }, bed_1: { bed_count: 1 } },
		},
		// Wraps the sample in the nesting of a full reply, so the paths in this case start at the
		// rate and not at the top. A bed without a count is dropped, whereas one without a type
		// stays: the second bed shows as `[1, undefined]` throughout.
		read: (rate) =>
			readHotelDetails({ inventory_data: { a: { rate_data: { a: { ...room, ...rate } } } } }, 7)
				.rooms.flatMap(({ bedding_data }) => Object.values(bedding_data ?? {}))
				.map(({ bed_count, bed_type }) => [bed_count, bed_type]),
		without: {
			'bedding_data.bed_0': [[1, undefined]],
			'bedding_data.bed_0.bed_count': [[1, undefined]],
			bedding_data: [],
		},
		same: { 'bedding_data.bed_0.bed_count': '2' },
	},
	'hotel_review.php': {
		sent: [
			{ user_name: 'Ada', average_rating_description: 'Good' },
			{ user_name: 'Bo', average_rating_description: 'Fine' },
		],
		// The reply is a list at its top level, so the path `0` takes out a whole review. A review
		// without its description is still shown.
		read: (reply) =>
			readReviews(reply).map(({ user_name, average_rating_description: word }) => [
				user_name,
				word,
			]),
		without: {
			0: [['Bo', 'Fine']],
			'0.average_rating_description': [
				['Ada', undefined],
				['Bo', 'Fine'],
			],
		},
	},
	'search.php': {
		sent: {
			itineraries: {
				outbound: ['a', 'b'].map((flight) => ({ flight, data: '', one_way_price: 1 })),
			},
			flights: { a: flight('AA', 'JFK'), b: flight('DL', 'LGA') },
			airlines: { AA: { name: 'American' }, DL: { name: 'Delta' } },
			cities: { JFK: { name: 'New York' } },
		},
		// Shows each trip as text such as `American,New York`. Losing something a trip can't do
		// without, like its flight data or a departure time, drops that trip and leaves the other.
		// Losing a name only falls back to the code: `AA` for the airline, `JFK` for the city. LGA
		// has no city in the sample, so it appears as a code from the start.
		read(reply) {
			const found = readFlights(reply);
			const trips = found ? makeTrips(found.itineraries.outbound, found) : [];
			// The suffix brings the trip's kind into the comparison. That matters for `vi` sent as
			// '0', because a non-empty string is truthy in JavaScript.
			const kindOf = (trip: Trip) => (trip.isVirtualInterline() ? ',self-transfer' : '');
			return trips.map(
				(trip) => `${trip.getAirlinesLabel()},${trip.getSrcCityName()}${kindOf(trip)}`,
			);
		},
		without: {
			'itineraries.outbound.0': ['Delta,LGA'],
			'itineraries.outbound.0.data': ['Delta,LGA'],
			'flights.a': ['Delta,LGA'],
			'flights.a.segments': ['Delta,LGA'],
			'flights.a.segments.0.airline': ['Delta,LGA'],
			'flights.a.segments.0.arrival.airport': ['Delta,LGA'],
			'flights.a.segments.0.departure.time': ['Delta,LGA'],
			'airlines.AA': ['AA,New York', 'Delta,LGA'],
			'airlines.AA.name': ['AA,New York', 'Delta,LGA'],
			cities: ['American,JFK', 'Delta,LGA'],
		},
		same: {
			'itineraries.outbound': {
				0: { flight: 'a', data: '', one_way_price: 1 },
				2: { flight: 'b', data: '', one_way_price: 1 },
			},
			'itineraries.outbound.0.vi': '0',
			'flights.a.segments': { 1: flight('AA', 'JFK').segments[0] },
		},
	},
	'search_lazy.php': {
		sent: {
			itineraries: { outbound: [{ flight: 'a', data: '', one_way_price: 1, inbound: returns }] },
			flights: { a: flight('AA', 'JFK'), b: flight('DL', 'LAX'), c: flight('UA', 'LAX') },
		},
		// The return flights sit inside the departure, and the savings compare a round trip with
		// two single tickets: 10 − (1 + 2) = 7. Losing return flight b leaves c and the same 7,
		// but without any return flights there is nothing to compare with and the savings are
		// undefined.
		read(reply) {
			const found = readFlights(reply);
			const [departure] = found?.itineraries.outbound ?? [];
			if (!found || !departure) return undefined;
			const oneWay = { flight: 'c', data: '', one_way_price: 2 };
			const ticket = new Trip(oneWay, found, new Trip(departure, found));
			return [
				makeTrips(departure.inbound, found).map((trip) => trip.getFlightKey()),
				ticket.calculateSeparateTicketsSavings(departure),
			];
		},
		without: {
			'itineraries.outbound.0.inbound': [[], undefined],
			'itineraries.outbound.0.inbound.0': [['c'], 7],
		},
		same: { 'itineraries.outbound.0.inbound': { 0: returns[0], 2: returns[1] } },
	},
	'predict.php': {
		sent: {
			history: [
				{ time: 1, price: 200 },
				{ time: 2, price: 300 },
			],
		},
		// A point needs both its time and its price; if either is missing the point is left out,
		// so only the 300 remains.
		read: (reply) => readPricePoints(fieldsOf(reply).history).map(({ price }) => price),
		without: { history: [], 'history.0': [300], 'history.0.price': [300], 'history.0.time': [300] },
		same: { 'history.0.price': '200' },
	},
	'book.php': {
		sent: { tiny: 'a', info: { isHiddenCity: false, nonOriginCountries: ['Italy', 'France'] } },
		// The trip has no segments, as only the reply matters here. Returning a text in place of
		// the countries for a hidden city makes the case fail if '0' is taken for true.
		async read(reply) {
			answered(reply);
			const params = bookParamsOf(sampleTrip({ segments: [] }), undefined, onePassenger, 'economy');
			const { isHiddenCity, nonOriginCountries } = (await requestBookingSession(params)).info;
			return isHiddenCity ? 'hidden city' : nonOriginCountries;
		},
		without: { 'info.nonOriginCountries': [], 'info.nonOriginCountries.0': ['France'] },
		same: {
			'info.isHiddenCity': '0',
			'info.nonOriginCountries': { 1: 'Italy', 2: 'France' },
		},
	},
	'flights_view.php': {
		sent: {
			bestPriceList: ['a', 'b'].map((link) => ({ partnerIndex: 0, itinerary: { link } })),
			partnerMap: { 0: { name: 'Ant' } },
			link: { type: 'catch' },
		},
		// The signal is there because the request takes one; it is never aborted. Losing the first
		// offer must leave the second.
		async read(reply) {
			answered(reply);
			const { bestPriceList } = await requestFlightsView('a', new AbortController().signal);
			return bestPriceList.map(({ itinerary }) => itinerary.link);
		},
		without: { 'bestPriceList.0': ['b'] },
	},
	'book_with_tarvolin.php': {
		sent: {
			misc: {
				chargeData: { cost: 200, quote: 210, currency: { currency_code: 'EUR', rate: 0.9 } },
				searchRequest: { counts: { adults: 2 } },
			},
			itinerary: {
				misc: {
					fares: [
						{ fare_class: 'economy', upsell_per_person: 0 },
						{ fare_class: 'business', upsell_per_person: 25 },
					],
				},
			},
		},
		// The first figure is 210 − 200 = 10. Without a quote it has to be 0, although the
		// fallback here would give 0 − 200, so the reader must settle that case itself. A missing
		// currency becomes USD, and a fare without its surcharge is dropped while the free one
		// with 0 stays.
		read(reply) {
			const { misc, fares } = readBookDetails(reply) ?? {};
			const { cost = 0, quote = 0, currency } = misc?.chargeData ?? {};
			return [
				quote - cost,
				currency?.currency_code,
				misc?.searchRequest?.counts.adults,
				...(fares ?? []).map((fare) => fare.upsell_per_person),
			];
		},
		without: {
			'misc.chargeData.quote': [0, 'EUR', 2, 0, 25],
			'misc.chargeData.currency': [10, 'USD', 2, 0, 25],
			'misc.searchRequest.counts': [10, 'EUR', undefined, 0, 25],
			'itinerary.misc.fares.1.upsell_per_person': [10, 'EUR', 2, 0],
		},
		same: { 'misc.chargeData.cost': '200', 'itinerary.misc.fares.1.upsell_per_person': '25' },
	},
	'the reservation of a flight': {
		sent: { record_locator: 'ABC', reference: '77', support_number: '5550100' },
		// These three are identifiers, so a number in the reply has to come out as text: 77 equals
		// '77'. A missing reference doesn't affect the other two.
		read(reply) {
			const { record_locator, reference, support_number } = readFlightReservation(reply);
			return [record_locator, reference, support_number];
		},
		without: { reference: ['ABC', undefined, '5550100'] },
		same: { reference: 77, support_number: 5550100 },
	},
	'hint.php': {
		sent: {
			hints: [
				{ title: 'Rome', _slug: 'rome' },
				{ title: 'Romania', _slug: 'ro' },
			],
		},
		// A hint without a title can't be shown and is left out. A reply without hints gives an
		// empty list, not a failed request.
		async read(reply) {
			answered(reply);
			return (await requestFlightHints('rom')).map(({ title }) => title);
		},
		without: { 'hints.0': ['Romania'], 'hints.0.title': ['Romania'], hints: [] },
	},
	'car_hint.php': {
		sent: {
			hints: [
				{ title: 'Rome', _slug: 'rome' },
				{ title: 'Romford', _slug: 'rf' },
			],
		},
		// Follows the same rules as the flight hints, but through the request for cars.
		async read(reply) {
			answered(reply);
			return (await requestCarHints('rom')).map(({ title }) => title);
		},
		without: { 'hints.0': ['Romford'], 'hints.0.title': ['Romford'], hints: [] },
	},
	'hint_city.php': {
		sent: {
			results: [
				{ city: 'Rome', objectID: '1' },
				{ city: 'Romford', objectID: '2' },
			],
		},
		// A result needs its city. Its ID has to be text, so 1 and '1' give the same.
		async read(reply) {
			answered(reply);
			return (await requestAutosuggest('rom')).map(({ city, objectID }) => [city, objectID]);
		},
		without: { 'results.0': [['Romford', '2']], 'results.0.city': [['Romford', '2']], results: [] },
		same: { 'results.0.objectID': 1 },
	},
	'car_search.php': {
		sent: offer,
		// The sample is a single offer and is wrapped in a list here, which keeps the paths short.
		// The offer survives each loss: missing types add no entries, a missing transmission
		// becomes an empty text, and the logo and either coordinate become undefined on their own.
		read: (reply) =>
			readFoundCars({ results: [reply] }).cars.map(({ types, company, car, pickup }) => [
				...types,
				company.logo,
				car.transmission,
				pickup.lat,
				pickup.lng,
			]),
		without: {
			types: [['k.png', 'Manual', 40.6, -73.8]],
			'company.logo': [['car', 'small', undefined, 'Manual', 40.6, -73.8]],
			'car.transmission': [['car', 'small', 'k.png', '', 40.6, -73.8]],
			'pickup.lat': [['car', 'small', 'k.png', 'Manual', undefined, -73.8]],
			'pickup.lng': [['car', 'small', 'k.png', 'Manual', 40.6, undefined]],
		},
		same: { types: { 0: 'car', 2: 'small' }, 'pickup.lat': '40.6', 'pickup.lng': '-73.8' },
	},
	'affiliate_statistics.php': {
		sent: {
			income: [{ date: '2030-05-09', amount: 2 }],
			clicks: { other: { data: [{ date: '2030-05-10', count: 3 }] } },
		},
		// Both kinds of rows are read from one reply and joined, income first. A row without a
		// date is dropped, but a missing amount counts as 0 and keeps its row. Losing one kind
		// completely leaves the other as it was.
		read: (reply) => [
			...incomeRowsOf(reply).map(({ date, value }) => [date, value]),
			...clicksRowsOf(reply).map(({ date, other }) => [date, other]),
		],
		without: {
			income: [['2030-05-10', 3]],
			'income.0.date': [['2030-05-10', 3]],
			'income.0.amount': [
				['2030-05-09', 0],
				['2030-05-10', 3],
			],
			clicks: [['2030-05-09', 2]],
			'clicks.other.data.0.date': [['2030-05-09', 2]],
		},
		same: { 'income.0.amount': '2', 'clicks.other.data.0.count': '3' },
	},
	'bookings.php': {
		sent: [{ type: 0, email: 'a@b.co', locator: 'ABC', infoMain: 'Rome' }],
		// A booking that lacks its type or its locator is left out whole, which empties this list
		// of one.
		read: (reply) => readBookings(reply).map(({ type, code }) => [type, code]),
		without: { 0: [], '0.type': [], '0.locator': [] },
		same: { '0.type': '0' },
	},
	'user_info.php': {
		sent: {
			code_length: 4,
			user: { airport: 'JFK', phone: '5550100', address: { formatted_address: '5 Elm Street' } },
		},
		// The fetch returns the code length, while the preferences are read back from `User`
		// afterwards, so the request has to finish first. A field that is missing now must come
		// out undefined, even if an earlier reply had filled it.
		async read(reply) {
			answered(reply);
			const { code_length } = await User.fetchUserInfo();
			const { airport, phone, address } = User.getPreferences() ?? {};
			return [code_length, airport, phone, address?.formatted_address];
		},
		without: {
			code_length: [undefined, 'JFK', '5550100', '5 Elm Street'],
			'user.airport': [4, undefined, '5550100', '5 Elm Street'],
			'user.address': [4, 'JFK', '5550100', undefined],
			'user.address.formatted_address': [4, 'JFK', '5550100', undefined],
		},
		same: { code_length: '4', 'user.phone': 5550100 },
	},
	'config.php': {
		sent: { needs_update: true, features: { hotel_checkout: false, tiktok: true } },
		// Reads the flags through `Config` once the refresh is done, as other code would. There
		// are no expectations for missing flags; the case covers spellings alone, where 1 and '1'
		// mean true and '0' means false.
		async read(reply) {
			answered(reply);
			await ConfigUpdateHelper.refresh();
			const names = ['isUpdateNeeded', 'isHotelCheckoutEnabled', 'isTikTokEnabled'] as const;
			return names.map((name) => Config.getBooleanValue(name));
		},
		without: {},
		same: { needs_update: 1, 'features.hotel_checkout': '0', 'features.tiktok': '1' },
	},
	'the last game': {
		sent: { last_game_played: { id: 7, is_winner: false }, current_game: null },
		// Checks only that 0 is read like false.
		read: (reply) => readGames(reply).last_game_played?.is_winner,
		without: {},
		same: { 'last_game_played.is_winner': 0 },
	},
	'sponsored.php': {
		sent: { tiktok: { sso: true }, posts: [{ views: 5, valid: false }] },
		// Covers both directions: 1 has to read like true, and '0' like false although the text
		// itself is truthy.
		read(reply) {
			const { tiktok, posts } = readProgram(reply);
			return [tiktok.sso, posts[0]?.valid];
		},
		without: {},
		same: { 'tiktok.sso': 1, 'posts.0.valid': '0' },
	},
	'travelers.php': {
		sent: {
			travelers: [
				{
					hash: '7',
					name_first: 'Ada',
					tsa_number: '123456789',
					ff_numbers: [{ code: 'DL', number: '42' }],
				},
			],
		},
		// A lost traveler gives undefined through the `&&`, without reading fields of nothing. If
		// the only frequent flyer entry lacks its number, the list as a whole becomes undefined
		// and not empty. The hash and both numbers have to come out as text.
		read(reply) {
			const [ada] = readSavedTravelers(reply).travelers ?? [];
			return ada && [ada.hash, ada.tsa_number, ada.ff_numbers];
		},
		without: {
			'travelers.0': undefined,
			'travelers.0.tsa_number': ['7', undefined, [{ code: 'DL', number: '42' }]],
			'travelers.0.ff_numbers': ['7', '123456789', undefined],
			'travelers.0.ff_numbers.0.number': ['7', '123456789', undefined],
		},
		same: {
			'travelers.0.hash': 7,
			'travelers.0.tsa_number': 123456789,
			'travelers.0.ff_numbers': { 1: { code: 'DL', number: 42 } },
		},
	},
	'parse_address.php': {
		sent: { success: true, address: { line_1: '5 Elm Street', zipcode: '62701' } },
		// The address is compared in its formatted form, so a missing zip code must leave neither
		// a gap nor a separator behind: just `5 Elm Street`.
		async read(reply) {
			answered(reply);
			const parts = await parseAddress({ formatted_address: '5 Elm Street, 62701' });
			return parts && formatAddress(parts);
		},
		without: { 'address.zipcode': '5 Elm Street' },
		same: { 'address.zipcode': 62701 },
	},
	'the remote settings of a dashboard section': {
		sent: { props: { maxItems: 3, extraPages: [{ title: 'Sale' }, { title: 'News' }] } },
		// Without `props` both settings are undefined, so neither gets a default at this point. A
		// page that has no title is dropped and the others keep their order.
		read(section) {
			const { maxItems, extraPages } = readSettings(fieldsOf(section).props);
			return [maxItems, extraPages?.map(({ title }) => title)];
		},
		without: {
			props: [undefined, undefined],
			'props.extraPages.0': [3, ['News']],
			'props.extraPages.0.title': [3, ['News']],
		},
		same: { 'props.maxItems': '3' },
	},
	'stories.php': {
		sent: {
			version: 1,
			stories: [
				{
					title: 'Rome',
					image_url: 'r.jpg',
					stories: ['Walk', 'Boat'].map((name) => ({
						image_url: 'a.jpg',
						payload: { type: 'activity', name, badge: 'New', price: 9 },
					})),
				},
			],
		},
		// Puts a group's title and image before the names of its stories. A group keeps its place
		// when its title or image is missing and shows an empty text there, but a story without a
		// name is left out.
		read: (reply) =>
			readStories(reply).flatMap(({ title, image_url, stories }) => [
				title,
				image_url,
				...stories.map(({ payload }) => payload.type === 'activity' && payload.name),
			]),
		without: {
			'stories.0': [],
			'stories.0.title': ['', 'r.jpg', 'Walk', 'Boat'],
			'stories.0.image_url': ['Rome', '', 'Walk', 'Boat'],
			'stories.0.stories.0': ['Rome', 'r.jpg', 'Boat'],
			'stories.0.stories.0.payload.name': ['Rome', 'r.jpg', 'Boat'],
		},
		same: { version: '1', 'stories.0.stories.0.payload.price': '9' },
	},
	'the newsletter': {
		sent: { items: ['a', 'b'].map((id) => ({ id, Whitelist: '["a@b.co"]', headlineH1: id })) },
		// The whitelist may be a JSON list inside a text or a real list, and the address given
		// here has to match in both forms. The headline is optional: without it the newsletter is
		// still shown.
		read: (reply) =>
			visibleNewsletters(readItems(reply), { email: 'a@b.co', now: 0 }).map((item) => [
				item.id,
				item.headlineH1,
			]),
		without: {
			'items.0': [['b', 'b']],
			'items.0.headlineH1': [
				['a', undefined],
				['b', 'b'],
			],
		},
		same: { 'items.0.Whitelist': ['a@b.co'] },
	},
	'deals.php': {
		sent: {
			airports: {
				JFK: { code: 'JFK', city: 'New York' },
				LAX: { code: 'LAX', city: 'Los Angeles' },
			},
			deals: [{ src_code: 'JFK', dst_code: 'LAX', depart_date: '2030-05-02', price: 100 }],
		},
		// The fixed date is the day before the deal's departure. An airport without a code takes
		// it from its key, so LAX still appears. An airport without a city can't be shown and
		// takes its deal with it.
		read: (reply) =>
			offeredDeals(readDeals(reply), '2030-05-01').map(({ source, destination }) => [
				source.city,
				destination.code,
			]),
		without: {
			'airports.LAX.code': [['New York', 'LAX']],
			'airports.LAX.city': [],
			'airports.LAX': [],
			airports: [],
			'deals.0': [],
		},
		same: { 'deals.0.price': '100' },
	},
	'the stored price alerts': {
		sent: ['LAX', 'BOS'].map((dst) => ({
			src: 'JFK',
			dst,
			depart_date: '2030-05-02',
			enabled: true,
		})),
		// Stores the sample first and then reads it the way the app does, so damaged data on the
		// device is covered as well as replies. An alert without its origin or date is dropped,
		// and the one for BOS remains.
		read(stored) {
			SyncStorage.set('FAVORITES', stored);
			return LocalDataStorage.getFavorites().map(({ dst }) => dst);
		},
		without: { 0: ['BOS'], '0.src': ['BOS'], '0.depart_date': ['BOS'] },
	},
};

/** Returns the reply with another value at a path, or without the path if there is no value. */
function changed(reply: object, path: string, value?: unknown): object {
	// Takes one step of the path per call: `hotels.0.id` splits into `hotels` and the rest `0.id`,
	// which the next call handles.
	const [name = '', ...rest] = path.split('.');
	// Copies each level along the path, because the samples are shared and must not change. Lists
	// are copied as lists, since spreading one into an object would make it something else to the
	// readers.
	const copy = Array.isArray(reply) ? [...reply] : { ...reply };
	const member: unknown = Reflect.get(copy, name);
	// `Object()` returns an object as it is and makes an empty one of null or undefined, so a path
	// can also lead through a missing value. At the end of the path null is set like other values
	// and only undefined deletes. Deleting from a list leaves a hole, so later entries keep their
	// index.
	if (rest.length > 0) Reflect.set(copy, name, changed(Object(member), rest.join('.'), value));
	else if (value !== undefined) Reflect.set(copy, name, value);
	else Reflect.deleteProperty(copy, name);
	return copy;
}

/**
 * The ways to spoil a value. Undefined makes `changed` delete the path, and the odd object is
 * truthy but fits neither a text, a number nor a list.
 */
const kinds = { null: null, missing: undefined, 'of another kind': { odd: true } };

// Makes one test for each path, so that a failure names both the reply and the path.
test.each(
	Object.entries(cases).flatMap(([name, one]) =>
		Object.entries(one.without).map(([path, left]) => ({ ...one, name, path, left })),
	),
)('$name without $path shows the rest', async ({ sent, read, path, left }) => {
	// All three kinds must lead to the same result. They run one after another because some
	// readers keep what they read in shared storage or replace the router's answer.
	for (const [kind, value] of Object.entries(kinds)) {
		// The kind is part of both sides so that a failure shows which one it was. `toEqual`
		// ignores members that are undefined, so ratings with an undefined review rating still
		// match `{ star_rating: 3 }`.
		expect([kind, await read(changed(sent, path, value))]).toEqual([kind, left]);
	}
});

// Cases that list no equivalent values add no tests here.
test.each(
	Object.entries(cases).flatMap(([name, { sent, read, same = {} }]) =>
		Object.entries(same).map(([path, value]) => ({ name, path, value, sent, read })),
	),
)('$name shows the same with $value as its $path', async ({ sent, read, path, value }) => {
	// The altered reply is read to the end before the original one, so the two reads can't mix up
	// their shared state. The expected value comes from the reader itself, which is why `same`
	// holds only inputs.
	expect(await read(changed(sent, path, value))).toEqual(await read(sent));
});
