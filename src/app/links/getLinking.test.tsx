/*
 * Checks how links reach screens, using a small navigation tree and a simulated device. A link
 * arrives either before rendering, as the launch link that getInitialState turns into the first
 * state, or later, as a device event that the subscription passes on to navigationRef. The tests
 * then read the routes, the journal of platform calls and the local storage. These are shared
 * between tests, so the order of resetting, subscribing and launching matters.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createStaticNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { Router } from '@/core/backend/Router';
import { subscribe } from '@/core/bus/bus';
import { Config } from '@/core/config/Config';
import { buildSettings } from '@/core/constants/buildSettings';
import { EVENTS_ACTIVATION_CODE } from '@/core/constants/topics';
import { setAvoidGMS } from '@/core/device/avoidGMS';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { User } from '@/core/user/User';
import { navigationRef } from '@/navigation/navigation';
import { deviceEvents } from '@/platform/browser/deviceEvents';
import { simulatedDevice } from '@/platform/browser/simulatedDevice';
import { journal } from '@/platform/journal';
import { fastStore } from '@/platform/storage/fastStore';
import { useOpening } from '../start/useOpening';
import { getLinking } from './getLinking';
import { getStateFromPath } from './getStateFromPath';
import { openLink } from './ownLinks';

const Blank = () => null;
const SearchTab = createNativeStackNavigator({ screens: { Search: Blank, Flights: Blank } });
/**
 * The route names must match those in the link targets. With `lazy` off, the Search tab has its
 * own state before it is visited, which searchRoutes relies on.
 */
const Navigation = createStaticNavigation(
	createNativeStackNavigator({
		screenOptions: { headerShown: false },
		screens: {
			Tab: createBottomTabNavigator({
				screenOptions: { headerShown: false, lazy: false },
				screens: { FlightsTab: Blank, SearchTab },
			}),
			InnerModal: createNativeStackNavigator({ screens: { Feedback: Blank, About: Blank } }),
		},
	}),
);

const showPromotion = jest.fn();
const linking = getLinking(showPromotion);
const search = 'flights/NYC/LAX/2090-01-10';
const flight = `tarvolin://${search}`;

let stop = () => {};

// subscribe reads avoidGMS and the device profile once, when it is called, so the settings are
// reset first; changing them later wouldn't add or remove a listener.
beforeEach(() => {
	simulatedDevice.reset();
	LocalDataStorage.clearAllData();
	setAvoidGMS(false);
	journal.clear();
	stop = linking.subscribe();
});

afterEach(() => stop());

const send = (link: string) => act(() => deviceEvents.linkOpened.emit(link));
const mainRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

/** The routes in the Search tab with their parameters. */
const searchRoutes = () => {
	const tabs = navigationRef.getRootState()?.routes[0]?.state;
	// Each route becomes a pair: its name, and undefined without a parameters object, false if
	// that object is empty, or true if it holds something.
	return tabs?.routes
		.find(({ name }) => name === 'SearchTab')
		?.state?.routes.map(({ name, params }) => [name, params && Object.keys(params).length > 0]);
};

/**
 * The link must be set before getInitialState asks for it, and the state must be ready for the
 * first render, as the container reads `initialState` only then. An empty link counts as none.
 */
const launch = async (link: string) => {
	simulatedDevice.set({ launchLink: link });
	render(<Navigation initialState={await linking.getInitialState()} ref={navigationRef} />);
};

test('a link that starts the app opens its screen above the first one of the tab', async () => {
	await launch(flight);
	expect(navigationRef.getCurrentRoute()?.name).toBe('Flights');
	expect(searchRoutes()).toEqual([
		['Search', undefined],
		['Flights', true],
	]);
	// The target has `initial: false`, so Search lies beneath Flights and there is a screen to go
	// back to.
	act(() => navigationRef.goBack());
	expect(navigationRef.getCurrentRoute()?.name).toBe('Search');
});

test.each([
	['its icon was tapped', undefined, 'Tab'],
	['its scripts restarted', Date.now(), undefined],
])('a link that launched the app when %s opens: %s', async (_, restartedAt, expected) => {
	simulatedDevice.set({ launchLink: `${flight}?ref=abc` });
	if (restartedAt) fastStore.set('RESTARTED_AT', String(restartedAt));
	// isRestart is a value, not a call, so a fresh copy of the modules is loaded after
	// RESTARTED_AT is stored. On a restart, getInitialState returns before it looks for a link.
	await jest.isolateModulesAsync(async () => {
		const { getLinking: startAgain } = await import('./getLinking');
		const state = await startAgain(showPromotion).getInitialState();
		expect(state?.routes[0]?.name).toBe(expected);
	});
});

const reservation = 'hotel/reservation#trip-number=1&email=ada@a.example';
/**
 * Encoded twice: `{` becomes %7B and then %257B, so decoding the query once still leaves encoded
 * text.
 */
const filters = `filters=${encodeURIComponent(encodeURI('{"price":200}'))}`;

test.each([
	[
		`${flight}?adults=2&amp;children=1&amp;fare_class=business.`,
		`${search}?adults=2&children=1&fare_class=business`,
	],
	[`${flight}を見て！`, search],
	[`${flight}),${encodeURI('と')}`, search],
	[`${flight}%23trip=AA1~`, `${search}#trip=AA1~`],
	[`tarvolin://${reservation}"`, reservation],
	['HTTPS://LocalHost/FLIGHTS/Book/to-KEN_1', 'flights/book/to-KEN_1'],
	['tarvolin://Search/Hotels', 'search/hotels'],
	['tarvolin://hotels/7/new-york-hotelsを見て', 'hotels/7/new-york-hotels'],
	...[
		`${search}?${filters}`,
		'flights/book/KEN+',
		'flights/book/KEN=',
		'hotels/7/東京',
		'stories/HAN/Hà-Nội',
	].map((path) => [`tarvolin://${path}`, path]),
])('%s opens %s', async (link, path) => {
	simulatedDevice.set({ launchLink: link });
	const expected = getStateFromPath(path);
	// Two undefined states would be equal, so a path that opens nothing must fail here first.
	expect(expected).toBeDefined();
	expect(await linking.getInitialState()).toEqual(expected);
});

test('later links open in the existing tabs, or above everything', async () => {
	await launch('');
	send('tarvolin://about');
	send('tarvolin://feedback');
	expect(mainRoutes()).toEqual(['Tab', 'InnerModal']);
	expect(navigationRef.getCurrentRoute()?.name).toBe('Feedback');

	send(flight);
	send(`${location.origin}/flights/NYC/LAX/2090-02-10`);
	// Tab targets navigate with `pop: true`, which closes InnerModal. The second flight link hands
	// its date to the Flights screen that is already open, so the stack stays at two screens.
	expect(mainRoutes()).toEqual(['Tab']);
	expect(searchRoutes()).toHaveLength(2);
	expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ departureDate: '2090-02-10' });
});

test('a link ends the onboarding', async () => {
	useOpening.setState({ isOnboarding: true });
	await launch('');
	send(flight);
	expect(useOpening.getState().isOnboarding).toBe(false);
	expect(LocalDataStorage.shouldShowOnboarding()).toBe(false);
});

test('on Android the link of a tapped notification opens, in the browser if the app has no screen for it; invalid links are reported', async () => {
	await launch('');
	act(() => deviceEvents.pushTapped.emit({ data: { link: flight } }));
	expect(navigationRef.getCurrentRoute()?.name).toBe('Flights');
	expect(journal.read('localNotifications', 'setBadge')).toHaveLength(1);

	// This has no scheme and is no link: keepForApp hands it on unchanged, and follow throws the
	// error expected below.
	act(() => deviceEvents.pushTapped.emit({ data: { link: 'flights/NYC' } }));
	const opened = () => journal.read('links', 'open').map(({ args }) => args.url);
	const pages = [
		'https://blog.example/sale',
		`${buildSettings.shortLinkOrigin}/abc`,
		`${location.origin}/terms#privacy`,
		`${location.origin}/blog/ten-islands`,
	];
	// The last two must not reach the browser: the bare origin has no page name for isForBrowser
	// to match, and its pattern excludes `me/`.
	for (const link of [...pages, location.origin, `${location.origin}/me/promotions/SUMMER`]) {
		act(() => deviceEvents.pushTapped.emit({ data: { link } }));
	}
	expect(opened()).toEqual(pages);
	expect(console.warn).toHaveBeenCalledWith('getLinking/subscribe: Not a link');
	jest.mocked(console.warn).mockClear();
});

test('an activation link only passes its code on', async () => {
	await launch('');
	const onCode = jest.fn();
	const subscription = subscribe(EVENTS_ACTIVATION_CODE, onCode);
	// A handler is subscribed, so activate publishes the code instead of submitting it. The side
	// effects end there, before `ref` is read.
	send('tarvolin://activate/123456?ref=abc');
	subscription.cancel();
	expect(onCode.mock.calls).toEqual([[{ code: '123456' }]]);
	expect(navigationRef.getCurrentRoute()?.name).toBe('FlightsTab');
	expect(LocalDataStorage.getReferrerLink()).toBeUndefined();
});

test('an activation link that starts the app activates an account that waits for it', async () => {
	const requestJSON = jest.spyOn(Router, 'requestJSON').mockResolvedValue({ success: true });
	await launch('tarvolin://activate/123456');
	// No screen listens and nobody is signed in, so the code is dropped at first. The same link
	// works once an account waits.
	expect(requestJSON).not.toHaveBeenCalled();
	User.markSignedIn({ isActivated: false });
	await act(async () => deviceEvents.linkOpened.emit('tarvolin://activate/123456'));
	expect(requestJSON).toHaveBeenCalledWith('AUTH_ACTIVATE', { activationCode: '123456' });
	expect(User.isLoggedIn()).toBe(true);
});

test('promotions are shown after a delay, and referrers stored for the backend', async () => {
	await launch('');
	jest.useFakeTimers();
	jest.spyOn(Config, 'getBooleanValue').mockReturnValue(true);
	const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
	send('tarvolin://me/promotions/SUMMER');
	// The delay is 1000 ms: nothing may show after 999, and one more millisecond shows SUMMER.
	pass(999);
	expect(showPromotion).not.toHaveBeenCalled();
	pass(1);
	// The path matches in upper or lower case, and the code ends before the closing slash. WINTER
	// comes from the query instead.
	send(`${location.origin}/ME/promotions/SPRING/`);
	send(`${location.origin}/search/hotels?promo=WINTER&amp;ref=Ana+B.`);
	pass(1000);
	expect(showPromotion.mock.calls).toEqual([['SUMMER'], ['SPRING'], ['WINTER']]);
	// The stored link has `&amp;` repaired to `&` but stays encoded, while the event gets the
	// decoded value with a space for `+`.
	expect(LocalDataStorage.getReferrerLink()).toMatch(/&ref=Ana\+B\.$/);
	expect(journal.read('analytics', 'logEvent').map(({ args }) => args)).toContainEqual({
		name: 'ev__referrer0',
		params: { value: 'Ana B.' },
	});
});

test('foreign links open nothing and change nothing', async () => {
	await launch('');
	// This host merely begins with the app's own origin, so comparing beginnings would accept it.
	// For both links, follow returns before the side effects.
	send(`${location.origin}.example/me/promotions/SUMMER?ref=abc`);
	send('https://other.example/activate/123456?ref=abc&promo=WINTER');
	expect(LocalDataStorage.getReferrerLink()).toBeUndefined();
	expect(mainRoutes()).toEqual(['Tab']);
	expect(journal.read('links', 'open')).toHaveLength(0);
});

test('the link of a notification that started the app waits for it', async () => {
	// Without a subscriber, the link is kept until getInitialState reaches the last source,
	// getLaunchLink. A page that has no screen goes to the browser from there, so no state comes
	// back.
	stop();
	await openLink(flight);
	await launch('');
	expect(navigationRef.getCurrentRoute()?.name).toBe('Flights');
	await openLink(`${location.origin}/terms`);
	expect(await linking.getInitialState()).toBeUndefined();
	expect(journal.read('links', 'open')).toHaveLength(1);
});
