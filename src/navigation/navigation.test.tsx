/*
 * Checks closing by route key and refreshing on focus against real navigators with empty screens.
 * The tests render a container with the app's own `navigationRef`, because `closeScreen` and
 * `isScreenOpen` read the state through it. Routes are opened by dispatched actions, and the state
 * that is left is compared by name.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { CommonActions, createStaticNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { closeScreen, isScreenOpen, navigationRef, useRefreshOnFocus } from './navigation';

const Blank = () => null;
const Flow = createNativeStackNavigator({ screens: { First: Blank, Second: Blank } });
const Root = createNativeStackNavigator({
	screens: { Tab: Blank, InnerModal: Flow, PubSubModal: Blank },
});
const Navigation = createStaticNavigation(Root);

type Screen = { name: string; params?: object };

/** Opens the screens above the first one and returns the keys of the open routes by name. */
function open(...screens: Screen[]) {
	render(<Navigation ref={navigationRef} />);
	const keys: Record<string, string> = {};
	// Asks for the innermost focused route, so opening `InnerModal` records the key of `First`,
	// not that of the modal.
	const note = () => {
		const route = navigationRef.getCurrentRoute();
		if (route) keys[route.name] = route.key;
	};
	note();
	for (const { name, params } of screens) {
		act(() => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name, params } }));
		note();
	}
	return keys;
}

/**
 * Gives each outer route with the names inside it, as in `['InnerModal', 'First']`; a route
 * without a nested state gives its name alone.
 */
const openRoutes = () =>
	navigationRef
		.getRootState()
		?.routes.map((route) => [route.name, ...(route.state?.routes.map(({ name }) => name) ?? [])]);

const popup = { name: 'PubSubModal' };
const first = { name: 'InnerModal', params: { screen: 'First' } };
const second = { name: 'Second' };

// `First` under `Second` has index 0 of 2, which a pop can't remove, so its stack is reset without
// it. Alone it is 0 of 1, so the search moves outwards and `InnerModal` is removed.
test.each([
	[
		'beneath a popup',
		[first, second, popup],
		'Second',
		[['Tab'], ['InnerModal', 'First'], ['PubSubModal']],
	],
	[
		'beneath a screen of its own stack',
		[first, second],
		'First',
		[['Tab'], ['InnerModal', 'Second']],
	],
	['alone in its stack, beneath a popup', [first, popup], 'First', [['Tab'], ['PubSubModal']]],
	['the tabs, which stay', [popup], 'Tab', [['Tab'], ['PubSubModal']]],
])('closes a screen %s', (_, screens, name, left) => {
	const key = open(...screens)[name] ?? '';
	act(() => closeScreen(key));
	expect(openRoutes()).toEqual(left);
	expect(isScreenOpen(key)).toBe(name === 'Tab');
	// The key has gone by now or belongs to the tabs, so a second call must change nothing.
	act(() => closeScreen(key));
	expect(openRoutes()).toEqual(left);
});

test('only a tab that was rendered in advance refreshes when it is first shown', () => {
	const refresh = jest.fn();
	const refreshing = (name: string) => () => {
		useRefreshOnFocus(() => refresh(name));
		return null;
	};
	const screens = {
		Home: refreshing('Home'),
		Early: refreshing('Early'),
		Late: refreshing('Late'),
	};
	const Tabs = createStaticNavigation(createBottomTabNavigator({ screens }));
	render(<Tabs ref={navigationRef} />);
	act(() => navigationRef.dispatch(CommonActions.preload('Early')));
	expect(refresh).not.toHaveBeenCalled();
	for (const name of ['Early', 'Late', 'Home']) {
		act(() => navigationRef.dispatch(CommonActions.navigate(name)));
	}
	// `Early` was mounted without the focus, so its first focus already refreshes. `Late` is
	// mounted with the focus and doesn't. `Home` had it from the start and refreshes on its
	// return.
	expect(refresh.mock.calls).toEqual([['Early'], ['Home']]);
});
