/*
 * Tests the shared parts of a screen through what a user would see or tap: the empty screen, the
 * loading state, the header buttons and the refresh hook. The components run with their real
 * stores and a real stack navigator, and mocks stand in only for the callbacks.
 */
import { createStaticNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react';
import { navigationRef } from '@/navigation/navigation';
import {
	BaseComponentProvider,
	SharedLoadingScreen,
	useBaseComponentContext,
} from './BaseComponentProvider';
import { NoResultsScreen } from './NoResultsScreen';
import { NavigationBarCloseButton, NavigationBarLeftButton } from './navigationBarButtons';
import { useRefresh } from './useRefresh';

const offline = 'The connection appears to be offline.\nCheck your network and try again.';

// Each row gives the error, `showButton`, the expected message and the expected button, with null
// for none. The first two errors count as a lost connection, which replaces the message and makes
// the button appear unless `showButton` is false. The server error leaves the caller's content as
// it is, so a button needs an explicit true.
test.each([
	['Timeout', undefined, offline, 'Retry'],
	['Network request failed', false, offline, null],
	['TVL Request Error: 500', undefined, 'No flights found', null],
	['TVL Request Error: 500', true, 'No flights found', 'Change dates'],
])('after "%s" with showButton %s', (error, showButton, message, button) => {
	const retry = jest.fn();
	const changeDates = jest.fn();
	const { container } = render(
		<NoResultsScreen
			buttonAction={changeDates}
			buttonTitle="Change dates"
			fetchError={new Error(error)}
			message="No flights found"
			retry={retry}
			showButton={showButton}
		/>,
	);
	// Comparing the whole text also catches a button or message that shouldn't be there.
	expect(container.textContent).toBe(message + (button ?? ''));
	if (button) fireEvent.click(screen.getByText(button));
	expect(retry).toHaveBeenCalledTimes(button === 'Retry' ? 1 : 0);
	expect(changeDates).toHaveBeenCalledTimes(button === 'Change dates' ? 1 : 0);
});

test('the parts of a screen share its loading state', () => {
	// The hook runs as a sibling of the loading screen under one provider, so its actions reach
	// that screen only through the shared store.
	const { result } = renderHook(() => useBaseComponentContext((state) => state), {
		wrapper: ({ children }) => (
			<BaseComponentProvider>
				{children}
				<SharedLoadingScreen title="Searching" />
			</BaseComponentProvider>
		),
	});
	expect(screen.queryByText('Searching')).toBeNull();
	act(() => result.current.startLoading());
	expect(screen.getByText('Searching')).toBeTruthy();
	act(() => result.current.stopLoading());
	expect(screen.queryByText('Searching')).toBeNull();
});

const action = jest.fn();
const First = () => <NavigationBarLeftButton />;
const Second = () => (
	<>
		<NavigationBarLeftButton />
		<NavigationBarCloseButton _testID="stay" action={action} goBackAfter={false} />
	</>
);
/**
 * `First` is listed first and so becomes the initial route, which gives it the cross.
 */
const Navigation = createStaticNavigation(
	createNativeStackNavigator({ screens: { First, Second } }),
);

test('the left header button is a cross on the first screen and an arrow on later ones', () => {
	render(<Navigation ref={navigationRef} />);
	expect(screen.getByLabelText('Close')).toBeTruthy();
	act(() => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name: 'Second' } }));
	// Found by test ID, as the label "Close" also belongs to the cross on the first screen.
	// `goBackAfter` is false here, so the second screen must stay open for its arrow to be tapped
	// next.
	fireEvent.click(screen.getByTestId('stay'));
	expect(action).toHaveBeenCalledTimes(1);
	fireEvent.click(screen.getByLabelText('Back'));
	expect(navigationRef.getCurrentRoute()?.name).toBe('First');
});

test('a failed refresh hides its spinner', async () => {
	// Replaced by the promise's `reject` once `refetch` is called, so the test decides when the
	// refresh fails.
	let fail = (_: Error) => {};
	const refetch = () =>
		new Promise((_, reject) => {
			fail = reject;
		});
	const { result } = renderHook(() => useRefresh(refetch));
	act(() => result.current.refresh());
	expect(result.current.isRefreshing).toBe(true);
	// The asynchronous `act` lets the rejection's handlers run and their state update render
	// before the next check.
	await act(async () => fail(new Error('Timeout')));
	expect(result.current.isRefreshing).toBe(false);
});
