/*
 * Drives the place picker and the home airport screen through real navigation, with fake timers
 * and a mocked backend request. Each test sets the request's behavior first, then opens a screen
 * above the blank Start screen, types, and moves the clock to the moment it wants to look at. The
 * order matters: opening switches to fake timers, and the delayed answers run on them.
 */
import { openScreen, renderScreen } from '@test/renderScreen';
import { act, fireEvent, screen } from '@testing-library/react';
import { Router } from '@/core/backend/Router';
import { LiveParam } from '@/navigation/LiveParam';
import { navigationRef } from '@/navigation/navigation';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import type { SuggestionDirection } from '../../routes';
import { searchModalScreens } from '../../screens';
import { HomeAirport } from './HomeAirport';

const { LocationSuggestions, HomeAirport: lazyHomeAirport } = searchModalScreens;
/**
 * The table's entry keeps its options, but its screen is replaced by the directly imported
 * component.
 */
const screens = {
	// Draws nothing: its name as the current route shows that the picker above it has closed.
	Start: () => null,
	LocationSuggestions,
	HomeAirport: { ...lazyHomeAirport, screen: HomeAirport },
};

const request = jest.spyOn(Router, 'requestJSON');
const onScreen = () => navigationRef.getCurrentRoute()?.name;
/** In steps: React draws between them. */
const wait = async (ms: number) => {
	// Time passes in whole steps of 10 ms, so wait(1) advances 10 ms and wait(240) takes 24 steps.
	for (let passed = 0; passed < ms; passed += 10) {
		await act(() => jest.advanceTimersByTimeAsync(10));
	}
};
const rows = () => screen.queryAllByTestId('Suggestions.location').map((row) => row.textContent);

async function open(...screen: Parameters<typeof openScreen>) {
	jest.useFakeTimers();
	renderScreen(screens);
	await openScreen(...screen);
	await wait(1);
}

const type = (text: string) => {
	const field = screen.getByTestId('Suggestions.navigation.textField.top');
	fireEvent.change(field, { target: { value: text } });
	return field;
};

/**
 * Title and code are equal, which is why a row for BOS reads "BOSBOS".
 */
const hint = (code: string) => ({ title: code, subtitle: '', image: null, code, _slug: code });

/** Answers after 100 ms with the place whose code was typed. */
const answerLate = () =>
	request.mockReset().mockImplementation(async (_, data) => {
		await new Promise((resolve) => setTimeout(resolve, 100));
		return { hints: [hint(String(data?.term).toUpperCase())] };
	});

async function openPicker(direction: SuggestionDirection = 'source') {
	// Returns the route at the moment of the call, so that a test can tell whether the picker had
	// already closed.
	const onPress = jest.fn(() => onScreen());
	await open('LocationSuggestions', { direction, onPress: new LiveParam(onPress) });
	return onPress;
}

test('searches after a pause in typing, and closes before it returns the place', async () => {
	answerLate();
	const onPress = await openPicker();
	type('b');
	// Typing again after 200 ms restarts the pause. At 240 ms after "bos" nothing has been asked,
	// although "b" is 440 ms old; at 360 ms the pause and the 100 ms answer are both over.
	await wait(200);
	type('bos');
	await wait(240);
	expect(request).not.toHaveBeenCalled();
	await wait(120);
	expect([rows(), request.mock.calls.length]).toEqual([['BOSBOS'], 1]);

	const [row] = screen.getAllByTestId('Suggestions.location');
	if (row) fireEvent.click(row);
	// The second tap hits a row of a screen that is already closing, and must not return the place
	// twice.
	if (row) fireEvent.click(row);
	expect(onPress).toHaveBeenCalledTimes(1);
	expect(onPress).toHaveBeenCalledWith(
		expect.objectContaining({ type: 'hint', meta: hint('BOS') }),
	);
	expect(onPress).toHaveReturnedWith('Start');
});

test('Enter picks a match for the typed text, not an earlier suggestion', async () => {
	answerLate();
	const onPress = await openPicker('destination');
	expect(rows()).toEqual([expect.stringContaining('Anywhere')]);
	// Enter comes while "Anywhere" is still the first row, so picking at once would return the
	// wrong place.
	fireEvent.keyDown(type('lax'), { key: 'Enter' });
	expect(onPress).not.toHaveBeenCalled();
	await wait(400);
	expect(onPress).toHaveBeenCalledWith(expect.objectContaining({ key: 'LAX' }));
});

test.each([
	['Network request failed', /offline/],
	['TVL Request Error: 500', /went wrong/],
])('shows a message for "%s"', async (message, text) => {
	request.mockReset().mockRejectedValue(new Error(message));
	await openPicker();
	type('bos');
	await wait(300);
	expect(screen.getByText(text)).toBeTruthy();
	jest.mocked(console.warn).mockClear();
});

test.each([
	['closes the picker and says why', false, ['Sign in first']],
	['says nothing when the picker was closed meanwhile', true, []],
])('failing to save the home airport %s', async (_, isClosedBefore, popups) => {
	request.mockReset().mockImplementation(async (operation) => {
		if (operation === 'FLIGHT_SUGGESTIONS') return { hints: [hint('BOS')] };
		// Saving takes longer than the taps that follow, which leaves time to close the screen
		// before the failure arrives.
		await new Promise((resolve) => setTimeout(resolve, 500));
		return { success: false, message: 'Sign in first' };
	});
	const showInfo = jest.spyOn(AlertHelper, 'showInfo').mockReset();
	const onClose = jest.fn();
	await open('HomeAirport', { onClose: new LiveParam(onClose) });
	type('bos');
	await wait(300);
	fireEvent.click(screen.getByTestId('Suggestions.location'));
	expect(screen.getByText('Saving…')).toBeTruthy();
	if (isClosedBefore) fireEvent.click(screen.getByTestId('HomeAirport.button.close'));

	await wait(600);
	// Either way the caller hears of the closing once: the late failure must not report it again.
	expect([onScreen(), onClose.mock.calls.length]).toEqual(['Start', 1]);
	expect(showInfo.mock.calls.map(([, text]) => text)).toEqual(popups);
	jest.mocked(console.warn).mockClear();
});
