/*
 * Opens the permission screens in a navigator, answers them, and checks what follows: the route
 * closes, the answer is logged, and the system is asked or its settings open. The platform's
 * journal records the analytics and permission calls, so it is cleared before each test together
 * with the stored data.
 */
import { renderScreen } from '@test/renderScreen';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type { NotificationPermissionParams } from '@/core/notifications/askForPushPermission';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { LiveParam } from '@/navigation/LiveParam';
import { navigationRef } from '@/navigation/navigation';
import { journal } from '@/platform/journal';
import { ATTPermissionColor } from './ATTPermission';
import { NotificationPermission } from './NotificationPermission';
import { NotificationPermissionColor } from './NotificationPermissionColor';
import { NotificationPermissionPopup } from './NotificationPermissionPopup';

/**
 * The popup takes props instead of route params, so a test sets this before it opens the route.
 */
let popupQuestion: NotificationPermissionParams = { pushPermissionStatus: 'denied' };

const screens = {
	Tab: () => null,
	NotificationPermission,
	NotificationPermissionColor,
	NotificationPermissionPopup: () => <NotificationPermissionPopup {...popupQuestion} />,
	ATTPermissionColor,
};

const onClose = jest.fn();
/**
 * `tb__go_to_settings__in__not_perm` becomes `go_to_settings`. An event with another name becomes
 * `undefined` and stays in the list, so an unexpected event fails the comparison.
 */
const events = () =>
	journal
		.read('analytics', 'logEvent')
		.map(({ args }) => /^tb__(\w+)__in__not_perm$/.exec(String(args.name))?.[1]);

function open(name: string, params: object) {
	renderScreen(screens);
	act(() => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name, params } }));
}

beforeEach(() => {
	LocalDataStorage.clearAllData();
	journal.clear();
	onClose.mockClear();
});

const base = 'NotificationPermission';
const color = 'NotificationPermissionColor';
const popup = 'NotificationPermissionPopup';

// A row holds the screen, the permission status, the button and the expected events in order. The
// plain screen also logs `cancel` after the other two answers.
test.each([
	[base, 'notDetermined', 'notNow', ['cancel']],
	[base, 'notDetermined', 'allow', ['accept', 'cancel']],
	[base, 'denied', 'openSettings', ['go_to_settings', 'cancel']],
	[color, 'notDetermined', 'notNow', ['cancel']],
	[color, 'provisional', 'allow', ['accept']],
	[color, 'denied', 'openSettings', ['go_to_settings']],
	[popup, 'notDetermined', 'allow', ['accept']],
	[popup, 'denied', 'notNow', ['cancel']],
] as const)('%s, %s: %s counts once and closes it', async (name, status, button, logged) => {
	popupQuestion = { pushPermissionStatus: status, title: 'Prices fall', onClose };
	open(name, { question: new LiveParam(popupQuestion) });
	expect(screen.getByText('Prices fall')).toBeTruthy();
	const control = screen.getByTestId(`NotificationPermission.button.${button}`);
	fireEvent.click(control);
	fireEvent.click(control);

	// The answer awaits the system call before it closes the screen, so the route changes later
	// than the click.
	await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Tab'));
	expect(events()).toEqual(logged);
	expect(LocalDataStorage.getPushNotificationDismiss()).toBe(true);
	expect(onClose).toHaveBeenCalledTimes(name === popup ? 0 : 1);
	// For `notNow` this names `openSettings`, which must then have no entry.
	const asked = button === 'allow' ? 'requestPermission' : 'openSettings';
	expect(journal.read(undefined, asked)).toHaveLength(button === 'notNow' ? 0 : 1);
});

test('the tracking screen stays until the user has answered the system', async () => {
	// Does nothing until `ask` runs and puts the promise's `resolve` here.
	let answer = () => {};
	const ask = jest.fn(
		() =>
			new Promise<void>((resolve) => {
				answer = resolve;
			}),
	);
	open('ATTPermissionColor', { onClose: new LiveParam(ask) });
	fireEvent.click(screen.getByText('Continue'));
	fireEvent.click(screen.getByText('Continue'));
	expect(ask).toHaveBeenCalledTimes(1);
	expect(navigationRef.getCurrentRoute()?.name).toBe('ATTPermissionColor');
	// The async `act` also lets the code after the awaited promise run, which closes the screen.
	await act(async () => answer());
	expect(navigationRef.getCurrentRoute()?.name).toBe('Tab');
});
