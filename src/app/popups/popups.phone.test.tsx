/*
 * Runs the popup route in a native stack on fake timers and checks where iPhones differ from other
 * phones. There, popups, closing screens and browser pages wait for one another, and elsewhere
 * they may overlap. The expectations branch on `isIOS`, so the same tests describe both cases.
 * Each test starts with `Checkout` above `Tab`.
 */
import { createStaticNavigation, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from 'react';
import { Platform } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { InAppBrowser as SystemBrowser } from 'react-native-inappbrowser-reborn';
import { create, type ReactTestRenderer } from 'react-test-renderer';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { ConfigUpdateHelper } from '@/core/config/ConfigUpdateHelper';
import { LocationObserver } from '@/core/location/LocationObserver';
import { User } from '@/core/user/User';
import { closeScreen, navigationRef } from '@/navigation/navigation';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { GestureRoot } from '../GestureRoot';
import { MainNavigator } from '../navigators/MainNavigator';
import { createAppStateHandler } from '../start/createAppStateHandler';
import { listenToPopupTopics } from './listenToPopupTopics';
import { PubSubModal } from './PubSubModal';

const isIOS = Platform.OS === 'ios';
const Blank = () => null;
/**
 * The router option comes from the app's own navigator. The tests about held actions depend on it,
 * because a plain stack router would apply those actions at once.
 */
const Navigation = createStaticNavigation(
	createNativeStackNavigator({
		UNSTABLE_router: MainNavigator.config.UNSTABLE_router,
		screens: { Tab: Blank, Checkout: Blank, Link: Blank, PubSubModal },
	}),
);

let app: ReactTestRenderer;
let stopListening: () => void;

// The fake clock comes first, so that timers started by the listener or the first render run on
// it.
beforeEach(async () => {
	jest.useFakeTimers();
	stopListening = listenToPopupTopics();
	app = await act(() =>
		create(
			<GestureRoot>
				<Navigation ref={navigationRef} />
			</GestureRoot>,
		),
	);
	await act(() => navigationRef.dispatch(StackActions.push('Checkout')));
});

afterEach(async () => {
	stopListening();
	await act(() => app.unmount());
});

/**
 * The async variant lets promise callbacks run between the timers, which code that awaits before
 * it sets the next timer needs.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const openRoutes = () => navigationRef.getRootState()?.routes ?? [];
const names = () => openRoutes().map(({ name }) => name);
/**
 * Index 1 is `Checkout`, since `Tab` lies at 0 and the popup above both.
 */
const closeCheckout = () => closeScreen(openRoutes()[1]?.key ?? '');
/**
 * Without an open alert this does nothing, so a popup that failed to open shows up in the route
 * checks instead.
 */
const tapOK = () =>
	act(() => app.root.findAllByProps({ testID: 'Alert.button.ok' })[0]?.props.onPress());

test('on iPhones, a page waits for a closing screen, and what could close the page waits for its end', async () => {
	jest.spyOn(SystemBrowser, 'isAvailable').mockResolvedValue(true);
	jest.spyOn(User, 'pseudoLogin').mockResolvedValue();
	jest.spyOn(LocationObserver, 'refreshIfNeeded').mockResolvedValue();
	const refresh = jest.spyOn(ConfigUpdateHelper, 'refreshIfNeeded').mockResolvedValue(undefined);
	const forget = jest.spyOn(SystemBrowser, 'closeAuth').mockReturnValue();
	// Replaced each time the browser opens; calling it then ends the page as if the user had
	// closed it.
	let closePage = () => {};
	const open = jest.spyOn(SystemBrowser, 'open').mockImplementation(
		() =>
			new Promise((resolve) => {
				closePage = () => resolve({ type: 'cancel' });
			}),
	);
	const touch = () => app.root.findByType(GestureHandlerRootView).props.onTouchStart();
	const handle = createAppStateHandler();

	// Two ways for the page to end: it closes by itself, or a touch reaches the app, which means
	// that the page is gone. The number is how often iPhones must then call `closeAuth`.
	for (const [end, calls] of [
		[() => closePage(), 0],
		[touch, 1],
	] as const) {
		// Sets the counts back for the second round but keeps the mocked implementations.
		jest.clearAllMocks();
		await act(() => navigationRef.dispatch(StackActions.push('Checkout')));
		await act(() => closeScreen(openRoutes().at(-1)?.key ?? ''));
		InAppBrowser.open('https://partner.example/');
		// On iPhones the page opens exactly 600 ms after the screen began to close: not at 599,
		// but one step later. Elsewhere it is open before that.
		await pass(599);
		expect(open).toHaveBeenCalledTimes(isIOS ? 0 : 1);
		await pass(1);
		expect(open).toHaveBeenCalledTimes(1);

		await act(() => AlertHelper.showInfo('Sold out', 'Choose another one'));
		// Two `active` states give two refreshes elsewhere. On iPhones both wait for the page to
		// end and then count as one.
		for (const state of ['active', 'inactive', 'active'] as const) handle(state);
		expect(names().includes('PubSubModal')).toBe(!isIOS);
		expect(refresh).toHaveBeenCalledTimes(isIOS ? 0 : 2);

		await act(end);
		expect(names()).toContain('PubSubModal');
		expect(refresh).toHaveBeenCalledTimes(isIOS ? 1 : 2);
		expect(forget).toHaveBeenCalledTimes(isIOS ? calls : 0);
		await tapOK();
		await pass(150);
		// Lets the waiting time after a closing screen run out before the next round.
		await pass(600);
	}
});

const pushLink = () => navigationRef.dispatch(StackActions.push('Link'));

// The first list holds the routes above `Tab` right after the tap where nothing waits, the second
// those left after 150 ms on both platforms. "Does both" checks that two held actions run in their
// order.
test.each([
	['opens a screen', pushLink, ['Checkout', 'PubSubModal', 'Link'], ['Checkout', 'Link']],
	['closes the screen below', closeCheckout, ['PubSubModal'], []],
	[
		'does both',
		() => {
			closeCheckout();
			pushLink();
		},
		['PubSubModal', 'Link'],
		['Link'],
	],
])(
	'on iPhones, an answer that %s waits until the popup has left',
	async (_, answer, atOnce, left) => {
		await act(() => AlertHelper.showInfo('Sold out', 'Choose another one', answer));
		const before = names();
		await tapOK();
		// On iPhones the tap only marks the popup as leaving, so the names are the same as before
		// it.
		expect(names()).toEqual(isIOS ? before : ['Tab', ...atOnce]);
		await pass(150);
		expect(names()).toEqual(['Tab', ...left]);
	},
);

test('the background closes a popup for screen readers only if a tap may, and wherever iPhones tap', async () => {
	// The component and its host element share the test ID. `find` throws on more than one match,
	// so the string type picks the host element.
	const background = () =>
		app.root.find(
			({ type, props }) =>
				typeof type === 'string' && props.testID === 'PubSubModal.PubSubModalWrapper.background',
		).props;
	await act(() => AlertHelper.showInfo('Sold out', 'Choose another one'));
	expect(background()).toMatchObject({ accessible: false, focusable: false });
	await tapOK();
	await pass(150);

	await act(() => AlertHelper.showCustom(<Blank />, 'fullScreenBottom', true));
	// The background ignores taps until the popup has entered, which takes 250 ms.
	await pass(250);
	await act(() => background().onAccessibilityTap());
	await pass(300);
	expect(names()).toEqual(['Tab', 'Checkout']);
});
