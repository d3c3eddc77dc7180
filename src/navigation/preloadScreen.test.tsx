/*
 * Checks when the script of a lazy screen is loaded, and what shows if that fails. The mock `load`
 * stands for the script, so its calls count the loads and its result decides between content and
 * error. Fake timers let each test finish the pending work before it looks at the screen.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
	CommonActions,
	createNavigationContainerRef,
	createStaticNavigation,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { lazyScreen } from './lazyScreen';
import { offerScreens, preloadScreen } from './preloadScreen';
import { useNextScreen } from './useNextScreen';

const load = jest.fn(async () => () => <Text>Results</Text>);

/** The screen as in the app: in a group of a nested navigator. */
function offer() {
	// A new lazy screen for each call, so a component loaded in an earlier test isn't kept in it.
	const Flights = { screen: lazyScreen(load) };
	const Tab = createNativeStackNavigator({ screens: { Flights } });
	const Root = createNativeStackNavigator({ groups: { app: { screens: { Tab } } } });
	offerScreens(Root.config);
	return createStaticNavigation(Root);
}

beforeEach(() => {
	jest.useFakeTimers();
	// Forgets the calls but keeps the implementation, so a test that makes `load` fail must set a
	// working one again before it ends.
	load.mockClear();
});

test('a preloaded screen shows its content in the first render', async () => {
	const Navigation = offer();
	preloadScreen('Flights');
	await act(() => jest.runAllTimersAsync());
	render(<Navigation />);
	// Looks without waiting: the loaded component is the initial state of the screen, so no effect
	// has to run first.
	screen.getByText('Results');
	expect(load).toHaveBeenCalledTimes(1);
});

test('a screen that failed to preload is loaded when it opens', async () => {
	const Navigation = offer();
	// Rejects every call, not just the first, so another attempt during the preload fails too.
	load.mockRejectedValue(new Error('No connection'));
	preloadScreen('Flights');
	await act(() => jest.runAllTimersAsync());
	load.mockImplementation(async () => () => <Text>Results</Text>);
	render(<Navigation />);
	// A failed load stores nothing, so opening the screen calls `load` again. Advancing by 0 ms
	// settles the promises without reaching the spinner's 300 ms.
	await act(() => jest.advanceTimersByTimeAsync(0));
	screen.getByText('Results');
});

const Home = () => <Text>Deals</Text>;

test('a hidden tab that fails to load leaves the open one alone, and loads when it is opened', async () => {
	load.mockRejectedValue(new Error('No connection'));
	const Flights = { screen: lazyScreen(load) };
	const Tabs = createStaticNavigation(createBottomTabNavigator({ screens: { Home, Flights } }));
	const navigation = createNavigationContainerRef();
	render(<Tabs ref={navigation} />);
	act(() => navigation.dispatch(CommonActions.preload('Flights')));
	await act(() => jest.runAllTimersAsync());
	// The failure came while `Flights` had no focus, so it is dropped. Thrown while rendering, it
	// would have taken `Deals` away as well.
	screen.getByText('Deals');
	load.mockImplementation(async () => () => <Text>Results</Text>);
	// Gaining the focus runs the effect of the still empty screen again, which starts the new
	// load.
	act(() => navigation.dispatch(CommonActions.navigate('Flights')));
	await act(() => jest.advanceTimersByTimeAsync(0));
	screen.getByText('Results');
});

function Search() {
	useNextScreen('Flights');
	return null;
}

test('the next screen is preloaded when this one gets the focus, not earlier', async () => {
	// Called only to offer `Flights`. The tabs below don't contain it, so a load can come only
	// from `useNextScreen`.
	offer();
	const Tabs = createStaticNavigation(
		createBottomTabNavigator({ screens: { Home: () => null, Search } }),
	);
	const navigation = createNavigationContainerRef();
	render(<Tabs ref={navigation} />);
	const go = async (
		action: ReturnType<typeof CommonActions.navigate | typeof CommonActions.preload>,
	) => {
		act(() => navigation.dispatch(action));
		await act(() => jest.runAllTimersAsync());
	};
	// Mounts `Search` without giving it the focus, which must not be enough to start the load.
	await go(CommonActions.preload('Search'));
	expect(load).not.toHaveBeenCalled();
	await go(CommonActions.navigate('Search'));
	expect(load).toHaveBeenCalledTimes(1);
});
