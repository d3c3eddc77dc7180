/*
 * Starts the whole app on a simulated device and checks what users meet first: tabs, session,
 * onboarding, back button and focus. The backend is one mocked function, and what the app asked of
 * it is read from the recorded calls. Storage, the opening state, the device and the journal live
 * outside React and outlast a render, so they are reset before each test. A test then prepares
 * storage, device and replies before it renders, because the app reads them while it starts.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Router } from '@/core/backend/Router';
import { Config } from '@/core/config/Config';
import { LocationObserver } from '@/core/location/LocationObserver';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { User } from '@/core/user/User';
import { navigationRef } from '@/navigation/navigation';
import { deviceEvents } from '@/platform/browser/deviceEvents';
import { simulatedDevice } from '@/platform/browser/simulatedDevice';
import { journal } from '@/platform/journal';
import { asyncStore } from '@/platform/storage/asyncStore';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { App } from './App';
import { useOpening } from './start/useOpening';

jest.spyOn(LocationObserver, 'refreshIfNeeded').mockResolvedValue();
// The dashboard's content has its own tests.
jest.spyOn(Config, 'getDashboardSections').mockReturnValue([]);
const requestJSON = jest.spyOn(Router, 'requestJSON');
/**
 * One reply serves all operations. Its `sessionId` is what the tests later expect from
 * `User.getSessionID()`.
 */
const reply = { success: true, sessionId: 'new', features: {} };
/**
 * The names of the requested operations in the order of the calls, repetitions included.
 */
const requests = () => requestJSON.mock.calls.map(([operation]) => operation);

beforeEach(async () => {
	// Must come first, because it would also wipe the setting for the yearly offer.
	await LocalDataStorage.clearAllData();
	// In late November, the yearly offer would open over the home tab.
	LocalDataStorage.setTravelTuesdayPromoEnabled(false);
	useOpening.setState({ isOnboarding: undefined });
	simulatedDevice.reset();
	journal.clear();
	// Resetting also removes the implementation that the previous test had set, so the usual reply
	// has to be given again afterwards.
	requestJSON.mockReset();
	requestJSON.mockResolvedValue(reply);
});

/**
 * Marks the onboarding as already shown. It has to be awaited before rendering, or the app would
 * start as for a new user.
 */
const passOnboarding = () => asyncStore.setItem('WAS_ONBOARDING_SHOWN', 'true');

test('a known device starts on the home tab, with the other three beside it', async () => {
	await passOnboarding();
	render(<App />);
	await screen.findByTestId('Tabs.Home');
	for (const [place, tab] of ['Search', 'Trips', 'Account'].entries()) {
		fireEvent.click(screen.getByTestId(`Tabs.${tab}`), { clientX: 100 * place });
	}
	await screen.findByTestId('Account.button.signIn');
	// Compares the complete list, so a missing, repeated or misplaced screen event fails. The
	// Trips tab reports itself as `Favorites`.
	expect(journal.read('analytics', 'logEvent').map(({ args }) => args.params)).toEqual(
		['Dashboard', 'Search', 'Favorites', 'Account'].map((screen_class) =>
			expect.objectContaining({ screen_class }),
		),
	);
});

test('the first tab appears before any reply, and the session is requested once', async () => {
	await passOnboarding();
	// Holds back the replies: the requests share one promise, which stays open until `answer` is
	// called.
	let answer = () => {};
	requestJSON.mockReturnValue(
		new Promise((resolve) => {
			answer = () => resolve(reply);
		}),
	);
	render(<App />);
	await screen.findByTestId('Tabs.Home');
	// The user's data must wait for the session, and the tab is already visible without either.
	expect(requests()).not.toContain('USER_INFO');

	await act(async () => answer());
	await waitFor(() => expect(requests()).toContain('USER_INFO'));
	expect(User.getSessionID()).toBe('new');
	expect(requests().filter((operation) => operation === 'AUTH_PSEUDO_LOGIN')).toHaveLength(1);
});

test('new users are shown the onboarding, unless a link has brought them', async () => {
	const { unmount } = render(<App />);
	await waitFor(() => expect(useOpening.getState()).toEqual({ isOnboarding: true }));
	expect(screen.queryByTestId('Tabs.Home')).toBeNull();
	unmount();

	// Back to undecided, as at a fresh start. The first render has set it to true, and the state
	// survives unmounting.
	useOpening.setState({ isOnboarding: undefined });
	simulatedDevice.set({ launchLink: 'tarvolin://search/hotels' });
	render(<App />);
	expect(await screen.findByTestId('Tabs.Home')).toBeTruthy();
	// Arriving through a link also settles the question for later: the onboarding is no longer
	// due.
	expect(LocalDataStorage.shouldShowOnboarding()).toBe(false);
});

test('requests that failed at an offline start are repeated when the connection returns', async () => {
	await passOnboarding();
	simulatedDevice.set({ connection: 'offline' });
	requestJSON.mockRejectedValue(new Error('Network request failed'));
	render(<App />);
	// Two failed logins are awaited before the device goes online, so the request for the user's
	// data can only come from the repetition after that.
	await waitFor(() =>
		expect(requests().filter((name) => name === 'AUTH_PSEUDO_LOGIN')).toHaveLength(2),
	);
	expect(requests()).not.toContain('USER_INFO');

	requestJSON.mockResolvedValue(reply);
	act(() => simulatedDevice.set({ connection: 'online' }));
	await waitFor(() => expect(requests()).toContain('USER_INFO'));
	expect(User.getSessionID()).toBe('new');
	// Drops the warnings recorded during this test.
	jest.mocked(console.warn).mockClear();
});

test("the device's back button closes a popup, then a screen, and leaves the first one", async () => {
	await passOnboarding();
	render(<App />);
	fireEvent.click(await screen.findByTestId('Tabs.Search'));
	act(() => AlertHelper.showInfo('Hello', 'World'));
	const press = () => act(() => deviceEvents.backPressed.emit());
	// Two presses in a row close just the popup. The second one doesn't reach the screen behind
	// it, which is why the route is still `Search`.
	press();
	press();
	await waitFor(() => expect(screen.queryByText('World')).toBeNull());
	expect(navigationRef.getCurrentRoute()?.name).toBe('Search');
	// The first press leads from the search back to the home tab. The second finds nothing more to
	// close, and the route stays `Dashboard`.
	press();
	press();
	expect(navigationRef.getCurrentRoute()?.name).toBe('Dashboard');
});

test('a new screen gets the focus, and gives it back to the control that had opened it', async () => {
	await passOnboarding();
	render(<App />);
	fireEvent.click(await screen.findByTestId('Tabs.Account'));
	const about = await screen.findByTestId('Account.button.about');
	// `fireEvent.click` doesn't move the focus as a real click does, so the button gets it
	// explicitly. Otherwise there would be no control to give it back to.
	act(() => about.focus());
	fireEvent.click(about, { clientX: 100 });
	await waitFor(() => expect(document.activeElement?.textContent).toBe('About us'));
	act(() => deviceEvents.backPressed.emit());
	await waitFor(() => expect(document.activeElement).toBe(about));

	// `closest` looks through the ancestors: the tabs are usable before the popup opens, and lie
	// within an inert element while it is open, out of reach for focus and taps.
	const tabs = screen.getByTestId('Tabs.Home');
	expect(tabs.closest('[inert]')).toBeNull();
	act(() => AlertHelper.showInfo('Hello', 'World'));
	expect(tabs.closest('[inert]')).not.toBeNull();
});
