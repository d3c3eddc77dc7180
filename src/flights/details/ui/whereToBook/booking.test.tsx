/*
 * Plays through the booking screens in a stack navigator while the test itself acts as the
 * backend. Requests made through the router wait in one shared queue until `answer` settles the
 * oldest, so a test can decide whether a reply comes before or after the warnings, or after the
 * screen has closed. `begin` opens the partner screen from a handoff, and `go` opens any screen by
 * name, such as the one for links. The outcome is read from the current route and from the spies
 * on the browser and the alert.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderScreen } from '@test/renderScreen';
import { act, screen } from '@testing-library/react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { FareClass } from '@/core/passengers/FareClass';
import { Passengers } from '@/core/passengers/Passengers';
import { sampleReply, sampleTrip } from '@/core/trip/sampleReply.fixture';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { navigationRef } from '@/navigation/navigation';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import type { FlightBookHandoff } from '../../model/booking';
import { bookParamsOf } from '../../model/booking';
import type { HiddenCityNotesParams } from '../../model/hiddenCity';
import { FlightsBookPartnerLinks } from './FlightsBookPartnerLinks';
import { FlightsBookWithTinyWrapper } from './FlightsBookWithTinyWrapper';

const Blank = () => null;
const Flow = createNativeStackNavigator({
	screens: {
		FlightDetails: Blank,
		FlightsBookPartnerLinks,
		FlightsBookWithTinyWrapper,
		FlightsBook: Blank,
	},
});
const Modal = createNativeStackNavigator({ screens: { HiddenCityCheckboxesNew: Blank } });

/**
 * The ticket goes on from LAX to SEA while the handoff below names LAX as the destination. That
 * gives the hidden-city tests two different cities to tell apart.
 */
const flight = {
	segments: [
		'AA1 JFK 2030-01-10T08:00:00-05:00 LAX 2030-01-10T11:00:00-08:00',
		'AA2 LAX 2030-01-10T13:00:00-08:00 SEA 2030-01-10T16:00:00-08:00',
	],
	count: 1,
	one_way_price: 20_000,
};
const trip = sampleTrip(flight);
const handoff: FlightBookHandoff = {
	tiny: 'token',
	trip,
	srcCode: 'JFK',
	dstCode: 'LAX',
	searchRequest: { src: 'NYC', dst: 'LAX', counts: {} },
	bookParams: bookParamsOf(trip, undefined, new Passengers(), FareClass.ECONOMY),
	info: {
		isHiddenCity: false,
		cities: { LAX: 'Los Angeles', SEA: 'Seattle' },
		nonOriginCountries: [],
		to: 'SEA',
	},
};

/**
 * The partner's name decides the way out: 'Tarvolin' leads to the checkout inside the app, 'Paper
 * Plane' to the partner's page. `partnerIndex` 0 refers to key 0 of `partnerMap`.
 */
const offer = (partner: string) => ({
	bestPriceList: [{ partnerIndex: 0, itinerary: { price: 200, partner, link: 'https://partner' } }],
	partnerMap: { 0: { name: partner, logo: 'logo' } },
	link: { type: 'catch', url: [] },
});

type Reply = object | Error;
/** Replies wait for `answer`, which answers the oldest request. */
const waiting: { signal?: AbortSignal; settle: (reply: Reply) => void }[] = [];
const hold = <Value,>(signal?: AbortSignal) =>
	new Promise<Value>((resolve, reject) => {
		const settle = (reply: Reply) =>
			reply instanceof Error ? reject(reply) : resolve(reply as Value);
		// An aborted request rejects but stays in `waiting`. A later `answer` still takes it from
		// the queue, without effect, since a promise settles only once.
		signal?.addEventListener('abort', () => reject(new Error('Aborted')));
		waiting.push({ signal, settle });
	});
/**
 * `act` lets the state changes that follow the reply finish before the test goes on. With an empty
 * queue nothing happens.
 */
const answer = (reply: Reply) => act(async () => waiting.shift()?.settle(reply));

const openPage = jest.spyOn(InAppBrowser, 'openTarvolinRedirect').mockResolvedValue();
const showInfo = jest.spyOn(AlertHelper, 'showInfo').mockImplementation(() => {});
jest.spyOn(AnalyticsHelper, 'handleError').mockImplementation(() => {});
jest.spyOn(Router, 'requestJSON').mockImplementation((_type, _data, signal) => hold(signal));
// Redirects wait in the same queue as JSON requests, so a test answers them in order of arrival,
// with an object that holds the address.
jest.spyOn(Router, 'requestRedirect').mockImplementation(async (_type, _data, signal) => {
	const { address } = await hold<{ address: string }>(signal);
	return address;
});

beforeEach(() => {
	// The array is emptied in place because `hold` and `answer` share it. `clearAllMocks` forgets
	// the recorded calls but keeps the implementations set above.
	waiting.length = 0;
	jest.clearAllMocks();
	renderScreen({ Tab: Blank, FlightsBookFlow: Flow, InnerModal: Modal });
});

const go = (screen: string, params?: object) =>
	act(async () =>
		navigationRef.dispatch({
			type: 'NAVIGATE',
			payload: { name: 'FlightsBookFlow', params: { screen, params } },
		}),
	);
/**
 * The details screen goes on the stack first, so that closing the partner screen has somewhere to
 * return to. `info` overrides single members of the handoff's `info`.
 */
const begin = async (info: Partial<FlightBookHandoff['info']> = {}) => {
	await go('FlightDetails');
	await go('FlightsBookPartnerLinks', { ...handoff, info: { ...handoff.info, ...info } });
};
const shown = () => navigationRef.getCurrentRoute()?.name;
/**
 * Holds the warnings' params only while they are the top route, so tests read them before they
 * close anything.
 */
const warnings = () => navigationRef.getCurrentRoute()?.params as unknown as HiddenCityNotesParams;
const closeWarnings = () => navigationRef.goBack();

test('the partner’s page for a hidden-city trip opens once, after the warnings', async () => {
	await begin({ isHiddenCity: true });
	const notes = warnings();
	expect(notes).toMatchObject({
		destinationCity: 'Los Angeles',
		destinationAirportCode: 'LAX',
		finalDestinationCity: 'Seattle',
	});
	// The offer is known while the warnings are still open, and must wait for them.
	await answer(offer('Paper Plane'));
	expect(openPage).not.toHaveBeenCalled();

	await act(async () => {
		notes.onComplete.value(closeWarnings);
		// A second acceptance must not open the page again, hence the exact list with one call
		// below.
		notes.onComplete.value(() => {});
	});
	expect(openPage.mock.calls).toEqual([['https://partner']]);
	expect(shown()).toBe('FlightDetails');
});

test('instructions for booking appear only after the warnings', async () => {
	await begin({ isHiddenCity: true });
	const notes = warnings();
	// With no offers to list, the screen shows instructions instead of leaving.
	await answer({ ...offer('Paper Plane'), bestPriceList: [] });
	expect(screen.queryByText('Booking Instructions')).toBeNull();
	await act(async () => notes.onComplete.value(closeWarnings));
	screen.getByText('Booking Instructions');
});

test('closing the warnings returns to the itinerary', async () => {
	await begin({ isHiddenCity: true });
	// Kept before closing, so that its signal can be checked afterwards.
	const [request] = waiting;
	const notes = warnings();
	await act(async () => {
		notes.onClose?.value();
		closeWarnings();
	});
	expect(request?.signal?.aborted).toBe(true);
	expect(shown()).toBe('FlightDetails');
	// Still one request: the aborted one must not be followed by a request for the web site's
	// partner.
	expect(waiting).toHaveLength(1);
});

test('the checkout replaces the screen and gets the search', async () => {
	await begin();
	await answer(offer('Tarvolin'));
	// The second reply answers the request for checkout details. In the merged search the
	// handoff's 'NYC' replaces 'JFK' and its `dst` is added, while `whenBack`, which the handoff
	// lacks, stays null.
	await answer({ misc: { credits: 5, searchRequest: { src: 'JFK', whenBack: null } } });
	expect(navigationRef.getCurrentRoute()).toMatchObject({
		name: 'FlightsBook',
		params: {
			tiny: 'token',
			details: { misc: { credits: 5, searchRequest: { src: 'NYC', dst: 'LAX', whenBack: null } } },
		},
	});
	// Going back skips the partner screen, because the checkout took its place on the stack.
	act(() => navigationRef.goBack());
	expect(shown()).toBe('FlightDetails');
});

// Each row lists the replies up to the point where the app gives up. The last row needs two, since
// checkout details are requested only after an offer from 'Tarvolin'.
test.each<[string, Reply[]]>([
	['no answer', [new Error('Timeout')]],
	['offers without links', [{ bestPriceList: [] }]],
	['a partner without a name', [{ ...offer('x'), partnerMap: { 0: {} } }]],
	['no checkout details', [offer('Tarvolin'), { success: false }]],
])('%s: the web site finds a partner', async (_, replies) => {
	await begin();
	for (const reply of replies) await answer(reply);
	expect(shown()).toBe('FlightsBookPartnerLinks');
	await answer({ address: 'https://found' });
	expect(openPage.mock.calls).toEqual([['https://found']]);
	expect(shown()).toBe('FlightDetails');
});

test('an error appears if the web site refuses too', async () => {
	await begin();
	await answer(new Error('Timeout'));
	// An address equal to the endpoint's own URL means that no partner page was found, so it
	// counts as a refusal.
	await answer({ address: Router.getURL('FLIGHT_BOOK') });
	expect(shown()).toBe('FlightDetails');
	expect(showInfo).toHaveBeenCalledTimes(1);
	expect(openPage).not.toHaveBeenCalled();
});

test('nothing opens after the screen was closed', async () => {
	await begin();
	await answer(new Error('Timeout'));
	// The redirect is still waiting at this point. Closing aborts it, and the late address must
	// change nothing.
	act(() => navigationRef.goBack());
	await answer({ address: 'https://found' });
	expect(shown()).toBe('FlightDetails');
	expect(openPage).not.toHaveBeenCalled();
	expect(showInfo).not.toHaveBeenCalled();
});

const details = (outbound: object[]) => ({
	success: true,
	misc: { searchRequest: { src: 'JFK', dst: 'LAX' } },
	response: { ...sampleReply([flight]), itineraries: { outbound } },
});

test('a link opens its checkout with departure and return', async () => {
	const [outbound = {}] = sampleReply([flight]).itineraries.outbound;
	await go('FlightsBookWithTinyWrapper', { tiny: 'old' });
	// Taking the old request out of the queue lets the test answer it by hand and leaves the new
	// one as the oldest for `answer`.
	const [old] = waiting.splice(0);
	await go('FlightsBookWithTinyWrapper', { tiny: 'new' });
	// The reply to the old link arrives after the screen has moved on to the new one, so it must
	// not open a checkout.
	await act(async () => old?.settle(details([outbound])));
	expect(shown()).toBe('FlightsBookWithTinyWrapper');

	await answer(details([{ ...outbound, inbound: [outbound] }]));
	const params = navigationRef.getCurrentRoute()?.params;
	expect(params).toMatchObject({ tiny: 'new', srcCode: 'JFK', dstCode: 'LAX' });
	// `toBe` asks for the very same object: the return has to refer to the departure that is
	// passed along, not to an equal copy.
	expect(Object(params).tripReturn.departTrip).toBe(Object(params).trip);
});

test('a link to a hidden-city ticket opens its checkout after the warnings', async () => {
	const { misc, ...reply } = details(sampleReply([flight]).itineraries.outbound);
	await go('FlightsBookWithTinyWrapper', { tiny: 'token' });
	await answer({ ...reply, misc: { ...misc, isHiddenCity: true } });
	const notes = warnings();
	// No handoff supplies city names for a link, so these come from the reply.
	expect(notes).toMatchObject({
		destinationCity: 'City of LAX',
		destinationAirportCode: 'LAX',
		finalDestinationCity: 'City of SEA',
	});
	await act(async () => notes.onComplete.value(closeWarnings));
	expect(shown()).toBe('FlightsBook');
});

// The third column is the reason shown to the traveller. A reply needs `success` to be true: the
// third row has a complete trip but no confirmation, and still fails.
test.each<[string, Reply, string]>([
	['a refusal', { success: false, message: 'Sold out' }, 'Sold out'],
	['refused details', { ...details([{}]), success: false, message: 'Hm' }, 'Hm'],
	[
		'unconfirmed details',
		{ ...details(sampleReply([flight]).itineraries.outbound), success: undefined },
		LocalizedStrings.flights.booking.genericError,
	],
	['no connection', new Error('Network request failed'), 'Check your network and try again.'],
	['no trip', details([]), LocalizedStrings.flights.booking.genericError],
])('a link that fails shows an error: %s', async (_, reply, reason) => {
	await go('FlightDetails');
	await go('FlightsBookWithTinyWrapper', { tiny: 'token' });
	await answer(reply);
	const [, text, ok] = showInfo.mock.calls[0] ?? [];
	// Only the last line is compared, as other text may stand above the reason.
	expect(text?.split('\n').at(-1)).toBe(reason);
	// Confirming the alert is what closes the screen.
	act(() => ok?.());
	expect(shown()).toBe('FlightDetails');
});

test('a failed link shows no error after the screen was closed', async () => {
	await go('FlightDetails');
	await go('FlightsBookWithTinyWrapper', { tiny: 'token' });
	act(() => navigationRef.goBack());
	await answer(new Error('Timeout'));
	expect(showInfo).not.toHaveBeenCalled();
});
