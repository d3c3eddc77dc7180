/*
 * Turns the path, query and fragment of a link into the nested route names and params that open a
 * screen. An entry pairs a path pattern with a function that runs for a matching link; the helpers
 * for the search tab, bookings, rewards and the account menu build the repeated outer routes. Text
 * goes through the readers in linkValues where it needs checking: a bad place, date or whole
 * number throws, while a bad guest count becomes undefined. Order matters, since "flights/book/x"
 * would also fit the general flights pattern that follows it.
 */
import { Config } from '@/core/config/Config';
import type { SwitchName } from '@/core/config/configOptionNames';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { Passengers } from '@/core/passengers/Passengers';
import { defaultCarRentalLength, defaultHotelStayLength } from '@/core/searches/defaultSearchDates';
import { hotelSearchOf } from '@/core/searches/HotelSearchParams';
import { flightTarget } from './flightTarget';
import { inAccountTab, inHomeTab, inSearchTab, inTripsTab, type LinkTarget, link } from './link';
import {
	count,
	fixedEnd,
	fixedStart,
	getNameFromCarURL,
	getNameFromHotelURL,
	getViewTypeFromURL,
	oneOf,
	placeCode,
	wholeNumber,
} from './linkValues';

/**
 * Returns a function instead of a target, so it can be handed to link directly. It takes no
 * arguments, so a query on these short links has no effect on the form.
 */
const searchForm = (viewType: SuggestionsViewType) => (): LinkTarget =>
	inSearchTab({ screen: 'Search', params: { viewType } });

/** Nothing without dates, so that those of the last search apply. */
function stay(start?: string, end = start) {
	// With a start but no end, the default parameter makes both the same day, which fixedEnd then
	// stretches to the default stay. An end without a start gives an empty object.
	if (!start || !end) return {};
	const initialCheckinDate = fixedStart(start);
	// Must use the corrected start, not the one in the link. If a stay from the 1st to the 5th is
	// opened on the 6th, the start moves to the 6th, and the end has to be counted from there.
	const initialCheckoutDate = fixedEnd(end, initialCheckinDate, defaultHotelStayLength);
	return { initialCheckinDate, initialCheckoutDate };
}

/**
 * Missing, zero, negative and three-digit counts all come out as undefined: "rooms=2" gives 2,
 * "rooms=0" and "rooms=100" give undefined.
 */
const guests = (query: URLSearchParams) => ({
	adults: count(query.get('adults')),
	children: count(query.get('children')),
	rooms: count(query.get('rooms')),
});

/** The hotel details screen has its own defaults for missing values. */
function party(query: URLSearchParams) {
	const { adults, children, rooms } = guests(query);
	// Since count gives no zero, this tests whether either number was usable. With "children=2"
	// alone, a Passengers object is still made, with undefined for the adults; with neither, the
	// whole object stays undefined.
	return { rooms, passengers: adults || children ? new Passengers(adults, children) : undefined };
}

/**
 * All links that the app opens, with its own scheme and on the web site; the first match counts.
 * Links are untrusted input: screens only get the values that are read here.
 */
export const linkingConfig = [
	link('home', () => inHomeTab({ screen: 'Dashboard' })),

	link('search/:viewType', ({ viewType }, { query }) => {
		const [src, dst] = [query.get('src'), query.get('dst')];
		// An unknown view type becomes undefined and the form still opens, but a src or dst with a
		// sign such as "/" or a blank makes placeCode throw. Missing and empty places both count
		// as absent.
		return inSearchTab({
			screen: 'Search',
			params: {
				viewType: getViewTypeFromURL(viewType),
				src: src ? placeCode(src) : undefined,
				dst: dst ? placeCode(dst) : undefined,
			},
		});
	}),

	link('flights', searchForm(SuggestionsViewType.FLIGHTS)),
	link('flights/book/:tiny', ({ tiny }) => ({
		name: 'FlightsBookFlow',
		params: { screen: 'FlightsBookWithTinyWrapper', params: { tiny } },
	})),
	link('flights/:from/:second?/:third?/:fourth?', flightTarget),

	link('hotels', searchForm(SuggestionsViewType.HOTELS)),
	link('hotels/:id/:name/:checkin?/:checkout?', ({ id, name, checkin, checkout }, { query }) =>
		inSearchTab({
			screen: 'Hotels',
			params: {
				screen: 'HotelsList',
				params: hotelSearchOf({
					initialCityID: wholeNumber(id),
					initialCityName: getNameFromHotelURL(name),
					...stay(checkin, checkout),
					...guests(query),
				}),
			},
		}),
	),
	link('hotel/reservation', (_, { query, fragment }) => {
		// A "+" belongs to the address, though it stands for a blank in queries.
		const facts = new URLSearchParams(`${query}&${fragment}`.replaceAll('+', '%2B'));
		// The query stands before the fragment and get returns the first value of a name, so the
		// query wins when both carry it. A trip-number takes precedence over a booking_id, even if
		// it is empty, because ?? only skips null and undefined.
		return {
			name: 'InnerModal',
			params: {
				screen: 'HotelBookConfirmation',
				params: {
					booking_id: facts.get('trip-number') ?? facts.get('booking_id') ?? undefined,
					email: facts.get('email') ?? undefined,
				},
			},
		};
	}),
	link('hotel/:id/:name/:checkin?/:checkout?', ({ id, name, ...dates }, { query }) => {
		// Called even when the link has no dates: stay then returns an empty object. Only the two
		// dates are taken from the result; rooms and passengers come from party.
		const { checkin, checkout } = hotelSearchOf(stay(dates.checkin, dates.checkout));
		return inSearchTab({
			screen: 'Hotels',
			params: {
				screen: 'HotelDetails',
				params: {
					hotelId: wholeNumber(id),
					hotelName: getNameFromHotelURL(name),
					checkin,
					checkout,
					...party(query),
				},
			},
		});
	}),

	link('cars', searchForm(SuggestionsViewType.CARS)),
	link('cars/:from/:fromSlug/:start/:startTime/:to/:toSlug/:end/:endTime', (search) => {
		// Throws if the day doesn't exist. A pickup day that has passed becomes today, and the
		// drop-off below is measured from this moved day.
		const initialPickupDate = fixedStart(search.start);
		const initialPickupTime = DateFormatter.verifiedApiTimeFormat(search.startTime);
		const initialDropoffTime = DateFormatter.verifiedApiTimeFormat(search.endTime);
		// Compares the days as the link has them, before any is moved. A rental from 10:00 to
		// 18:00 on one day stays within a day, even if that day becomes today. Without this case,
		// fixedEnd would take an end equal to the start as too early and stretch the rental to the
		// default length. With 18:00 to 10:00 on one day, that stretching does apply.
		const isWithinDay = search.start === search.end && initialPickupTime < initialDropoffTime;
		return inSearchTab({
			screen: 'Cars',
			params: {
				screen: 'CarsList',
				params: {
					initialPickupCityName: getNameFromCarURL(search.from),
					initialPickupCitySlug: search.fromSlug,
					initialPickupDate,
					initialPickupTime,
					initialDropoffCityName: getNameFromCarURL(search.to),
					initialDropoffCitySlug: search.toSlug,
					initialDropoffDate: isWithinDay
						? initialPickupDate
						: fixedEnd(search.end, initialPickupDate, defaultCarRentalLength),
					initialDropoffTime,
				},
			},
		});
	}),
	link('car/book/:contract_token', (params) => ({
		name: 'CarsBookFlow',
		params: { screen: 'CarsBook', params },
	})),
	link('car/reservation/:email/:reference', (params) => ({
		name: 'CarsBookFlow',
		params: { screen: 'CarsBookConfirmation', params },
	})),

	link('me/bookings', (_, { query }) =>
		bookings(oneOf(['current', 'past'], query.get('selectedSection'))),
	),
	link('me/bookings/past', () => bookings('past')),
	link('me/alerts', () => inTripsTab({ screen: 'Trips', params: { screen: 'Favorites' } })),

	link('account', () => inAccountTab({ screen: 'Account' })),
	link('me', () => inAccountTab({ screen: 'Preferences' })),
	link('me/travelers', () => inAccountTab({ screen: 'Travelers' })),
	link('me/promotions', () => inMenu('Promotions', 'isPromotionsScreenEnabled')),
	link('me/payments', () => inMenu('PaymentMethods', 'isPaymentMethodsEnabled')),
	// The screen itself checks that the user is a tester.
	link('deployment/:id?', ({ id }, { query }) =>
		inAccountTab({
			screen: 'DevDeploymentConfig',
			params: { id: id ?? query.get('android') ?? undefined },
		}),
	),

	link('login', () => ({ name: 'InnerModal', params: { screen: 'Auth' } })),
	link('homeairport', () => ({ name: 'InnerModal', params: { screen: 'HomeAirport' } })),
	link('about', () => ({ name: 'InnerModal', params: { screen: 'About' } })),
	link('feedback/:source?', (params) => ({
		name: 'InnerModal',
		params: { screen: 'Feedback', params },
	})),

	link('rewards', () => ({ name: 'InnerModal', params: { screen: 'RewardsLanding' } })),
	link('rewards/summary', () => rewards('Summary')),
	link('rewards/statistics', () => rewards('Statistics')),
	link('rewards/bookings', () => rewards('Bookings')),

	link('guarantee', (_, { query, fragment }) => ({
		name: 'InnerModal',
		params: {
			screen: 'GuaranteeLanding',
			params: {
				// Web pages append their own data after a second "#".
				location: fragment.split('#')[0] || (query.get('location') ?? undefined),
				mode: oneOf(['full', 'compact', 'push'], query.get('mode')),
			},
		},
	})),
	link('stories/:city/:tour?', (params) => ({ name: 'Stories', params })),
	link('newsletters/:articleId', (params) => ({
		name: 'NewsletterFlow',
		params: { screen: 'NewsletterArticle', params },
	})),
	link('tarvguesser', () => ({ name: 'InnerModal', params: { screen: 'TarvGuesser' } })),
	link('tarvguesser/winner', () => ({ name: 'TarvGuesserResultsPopup' })),
];

/** Opens a screen that the account's menu only offers with its switch, otherwise the menu itself. */
const inMenu = (screen: 'Promotions' | 'PaymentMethods', name: SwitchName): LinkTarget =>
	inAccountTab({ screen: Config.getBooleanValue(name) ? screen : 'Account' });

/**
 * The default also covers a selectedSection that oneOf doesn't know, since that arrives as
 * undefined. The entries above may name this constant before its declaration because their
 * functions run only once a link is opened.
 */
const bookings = (selectedSection: 'current' | 'past' = 'current'): LinkTarget =>
	inTripsTab({
		screen: 'Trips',
		params: { screen: 'TripsBookings', params: { selectedSection } },
	});

/**
 * Three levels deep: the modal, its Rewards screen, and the tab within it. The names must match
 * those registered in the navigators.
 */
const rewards = (screen: 'Summary' | 'Statistics' | 'Bookings'): LinkTarget => ({
	name: 'InnerModal',
	params: { screen: 'Rewards', params: { screen } },
});
