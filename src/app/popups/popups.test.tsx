/*
 * Drives the popups through `AlertHelper` and `ModalHelper` as the app does, with the bus listener
 * and the popup route connected, and checks the open routes on a fake clock. `Form` lies above
 * `Tab` at the start, so a popup that closes too much would take `Form` with it. The times around
 * 150 and 300 ms are the exit times of the popup modes.
 */
import { createStaticNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { closeScreen, navigationRef } from '@/navigation/navigation';
import { AlertHelper, ModalHelper } from '@/ui/popups/AlertHelper';
import { useShowOutcome } from '@/ui/popups/afterPopup';
import { listenToPopupTopics } from './listenToPopupTopics';
import { PubSubModal } from './PubSubModal';

const Blank = () => null;
/**
 * Set when `Form` renders, so a test can report an outcome on behalf of that screen.
 */
let showOutcome: (show: () => void) => void;

function Form() {
	showOutcome = useShowOutcome();
	return null;
}

const Navigation = createStaticNavigation(
	createNativeStackNavigator({
		screenOptions: { presentation: 'transparentModal' },
		screens: { Tab: Blank, Form, Link: Blank, PubSubModal },
	}),
);

let stopListening: () => void;

beforeEach(() => {
	jest.useFakeTimers();
	stopListening = listenToPopupTopics();
	render(<Navigation ref={navigationRef} />);
	go('Form');
});

afterEach(() => stopListening());

const go = (name: string) =>
	act(() => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name } }));
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const routes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
/**
 * `Form` has index 1, because `beforeEach` opens it directly above `Tab`.
 */
const formKey = () => navigationRef.getRootState()?.routes[1]?.key ?? '';
const ask = (okAction?: () => void) =>
	act(() => AlertHelper.showOkCancel('Sure?', 'Really sure?', { okAction }));
const answer = (label: string) => fireEvent.click(screen.getByText(label));

test('an answer counts once, and the route is removed when the popup has slid out', () => {
	const okAction = jest.fn();
	ask(okAction);
	// The first tap marks the question as answered. The second tap and the other button come while
	// it slides out and must have no effect.
	answer('OK');
	answer('OK');
	answer('Cancel');
	expect(okAction).toHaveBeenCalledTimes(1);
	// The route must still exist at 149 ms and be gone at 150, the exit time of an alert.
	pass(149);
	expect(routes()).toEqual(['Tab', 'Form', 'PubSubModal']);
	pass(1);
	expect(routes()).toEqual(['Tab', 'Form']);
});

test.each([
	['its button', () => answer('OK')],
	['"go back"', () => act(() => navigationRef.goBack())],
])('the action of a popup with one button runs once when %s closes it', (_, close) => {
	// The second popup is requested while the first leaves, so it also shows that such a request
	// isn't dropped.
	const next = jest.fn(() => AlertHelper.showInfo('Next', 'Asked for by the first'));
	act(() => AlertHelper.showInfo('Sold out', 'Choose another one', next));
	close();
	close();
	pass(150);
	screen.getByRole('dialog', { name: 'Next' });
	expect(next).toHaveBeenCalledTimes(1);
});

// Requests made during the exit queue up, while a request beside a popup that stays is dropped.
test('popups that an answer requests open one after another, and none opens beside a popup that stays', () => {
	ask(() => {
		AlertHelper.showInfo('First', 'Asked for while the question leaves');
		AlertHelper.showInfo('Second', 'Asked for in the same breath');
		showOutcome(() => AlertHelper.showInfo('Failed', 'Try again'));
	});
	// Each "OK" closes the popup before the named one: the question makes way for "First", "First"
	// for "Second", and "Second" for "Failed".
	for (const title of ['First', 'Second', 'Failed']) {
		answer('OK');
		pass(150);
		screen.getByRole('dialog', { name: title });
		// The popup on screen isn't leaving, so the listener drops this request. Otherwise it
		// would turn up in the next round or after the loop.
		act(() => AlertHelper.showInfo('Beside it', 'Comes by itself'));
	}
	answer('OK');
	pass(150);
	expect(routes()).toEqual(['Tab', 'Form']);
});

test('an outcome is not shown when its screen has closed', () => {
	ask();
	// The outcome has to wait for the open question, and its screen closes during that wait.
	act(() => showOutcome(() => AlertHelper.showInfo('Late', 'Nobody waits for it')));
	act(() => closeScreen(formKey()));
	answer('OK');
	pass(150);
	expect(routes()).toEqual(['Tab']);
});

test('the background closes only dismissible popups, "go back" all, and neither closes more than the popup', () => {
	const background = () =>
		fireEvent.click(screen.getByTestId('PubSubModal.PubSubModalWrapper.background'));
	ask();
	background();
	// The question isn't dismissible, so even a long wait after the tap leaves it open.
	pass(1000);
	expect(screen.getByText('Sure?')).toBeTruthy();
	act(() => navigationRef.goBack());
	// The second "go back" arrives during the exit and must not reach `Form`.
	act(() => navigationRef.goBack());
	pass(150);
	expect(routes()).toEqual(['Tab', 'Form']);

	act(() => AlertHelper.showCustom(<Text>Sheet</Text>, 'fullScreenBottom', true));
	background();
	background();
	// This mode takes 300 ms to leave, twice as long as an alert.
	pass(299);
	expect(routes()).toContain('PubSubModal');
	pass(1);
	expect(routes()).toEqual(['Tab', 'Form']);
});

test('the focus stays inside a popup, Escape closes it, and the focus returns to where it was', () => {
	// Returns the text of the element that has the focus afterwards. A dispatched Tab event
	// doesn't move the focus by itself, so a change comes from the dialog's own key handling.
	const press = (key: string, shiftKey = false) => {
		fireEvent.keyDown(document.activeElement ?? document, { key, shiftKey });
		return document.activeElement?.textContent;
	};
	const opener = document.body.appendChild(document.createElement('button'));
	opener.textContent = 'Log out';
	opener.focus();
	ask();
	screen.getByRole('dialog', { name: 'Sure?' });
	// The focus goes to the first button, wraps backwards to the last, and wraps forwards again.
	expect(press('Tab')).toBe('Cancel');
	expect(press('Tab', true)).toBe('OK');
	expect(press('Tab')).toBe('Cancel');
	press('Escape');
	pass(150);
	expect(routes()).toEqual(['Tab', 'Form']);
	expect(document.activeElement).toBe(opener);
	// The button was added to the body outside the rendered tree, so unmounting that tree wouldn't
	// remove it.
	opener.remove();
});

test('an answer may open a screen, or close more than the popup', () => {
	ask(() => navigationRef.dispatch({ type: 'PUSH', payload: { name: 'Link' } }));
	answer('OK');
	pass(150);
	expect(routes()).toEqual(['Tab', 'Form', 'Link']);

	ask();
	act(() => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name: 'Tab', pop: true } }));
	// The action would remove the popup, `Link` and `Form` together. It is held until the popup
	// has left, so four routes remain for now.
	expect(routes()).toHaveLength(4);
	pass(150);
	expect(routes()).toEqual(['Tab']);
});

test('a sheet replaces an open popup, and waits for a closing one', () => {
	const onClose = jest.fn();
	ask();
	// The question isn't leaving, so the sheet takes over its route at once.
	act(() => ModalHelper.show('Terms', <Text>Page one</Text>, onClose));
	expect(screen.queryByText('Sure?')).toBeNull();
	act(() => AlertHelper.dismiss());
	// The first sheet is leaving by now, so this one opens after its 150 ms.
	act(() => ModalHelper.show('Bank', <Text>Confirm the payment</Text>, onClose));
	pass(150);
	expect(screen.getByText('Confirm the payment')).toBeTruthy();
	expect(onClose).not.toHaveBeenCalled();
	fireEvent.click(screen.getByTestId('PubSubModal.FullScreenModal.navigation.button.close'));
	pass(150);
	// Both sheets share `onClose`. The count of 1 comes from the close button of the second;
	// dismissing the first added nothing.
	expect(onClose).toHaveBeenCalledTimes(1);
	expect(routes()).toEqual(['Tab', 'Form']);
});
