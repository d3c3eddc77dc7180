/*
 * Tests both designs of the warnings with their real header options and navigation: the order of
 * acceptance, the steps, the statistics and the ways of closing. `open` renders the screens and
 * opens one design with mocked callbacks. The tests then tap by visible text and read the result
 * from the page, the mocks or the current route.
 */
import { openScreen, renderScreen } from '@test/renderScreen';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Router } from '@/core/backend/Router';
import { LiveParam } from '@/navigation/LiveParam';
import { navigationRef } from '@/navigation/navigation';
import { deviceEvents } from '@/platform/browser/deviceEvents';
import { backButton } from '@/platform/screen/backButton';
import { flightDetailsModalScreens } from '../../screens';
import { HiddenCityCheckboxes } from './HiddenCityCheckboxes';
import { HiddenCityCheckboxesNew } from './HiddenCityCheckboxesNew';

const designs = flightDetailsModalScreens;
/**
 * The lazy screens are swapped for the components themselves, while the options stay because they
 * hold the close button. `Start` is the empty screen underneath, so a closed modal shows as the
 * route `Start`.
 */
const screens = {
	Start: () => null,
	HiddenCityCheckboxes: { ...designs.HiddenCityCheckboxes, screen: HiddenCityCheckboxes },
	HiddenCityCheckboxesNew: { ...designs.HiddenCityCheckboxesNew, screen: HiddenCityCheckboxesNew },
};

const request: jest.SpyInstance = jest.spyOn(Router, 'requestJSON');
const onScreen = () => navigationRef.getCurrentRoute()?.name;

async function open(name: keyof typeof designs, nonOriginCountries: string[] = []) {
	const onComplete = jest.fn();
	// Returns the route at the moment of the call, which lets a test check that it ran before the
	// screen closed.
	const onClose = jest.fn(onScreen);
	renderScreen(screens);
	await openScreen(name, {
		destinationCity: 'Paris',
		destinationAirportCode: 'CDG',
		finalDestinationCity: 'Rome',
		nonOriginCountries,
		onComplete: new LiveParam(onComplete),
		onClose: new LiveParam(onClose),
	});
	return { onComplete, onClose };
}
const tap = (text: string) => fireEvent.click(screen.getByText(text));
const abroad = ['France', 'Monaco', 'Italy'];

beforeEach(() => request.mockResolvedValue({ total_travelers: 1234, success_rate: 0.95 }));

const bags = 'I understand that I cannot check my bag(s)';
const passport = 'I understand that I need to bring my passport';
const visa = 'I understand that I may need a visa depending on my nationality';
const notes = 'I have read and understood these notes.';
/** The state of each checkbox in order. */
const state = () =>
	screen.getAllByRole('radio').map((box) => {
		const mark = box.getAttribute('aria-checked') === 'true' ? 'on' : 'off';
		return box.getAttribute('aria-disabled') === 'true' ? `${mark}, locked` : mark;
	});

test('the list is accepted from top to bottom, and unchecking a warning unchecks the notes', async () => {
	const { onComplete } = await open('HiddenCityCheckboxes', abroad);
	// Both cards are still locked, so these taps must change nothing.
	tap(passport);
	tap(notes);
	expect(state()).toEqual(['off', 'off, locked', 'off, locked', 'off, locked']);
	for (const label of [bags, passport, visa, notes]) tap(label);
	expect(state()).toEqual(['on', 'on', 'on', 'on']);
	// The later warnings keep their ticks but are locked again, and the notes lose theirs. Ticking
	// the bags once more therefore leaves just the notes to accept.
	tap(bags);
	expect(state()).toEqual(['off', 'on, locked', 'on, locked', 'off, locked']);
	tap('Proceed');
	tap(bags);
	tap('Proceed');
	expect(onComplete).not.toHaveBeenCalled();
	tap(notes);
	tap('Proceed');
	expect(onComplete).toHaveBeenCalledTimes(1);
});

test.each([
	['at home', [], ['Backpack only'], 0],
	[
		'abroad',
		abroad,
		['Backpack only', 'Required to bring your passport', 'You may need a visa'],
		1,
	],
])('the steps of a trip %s end in the notes', async (_, countries, titles, proofsOfReturn) => {
	const { onComplete } = await open('HiddenCityCheckboxesNew', countries);
	for (const title of titles) {
		expect(screen.getByText(title)).toBeTruthy();
		tap('Next');
	}
	expect(screen.queryByText('Next')).toBeNull();
	// The proof of return is one of the notes, and expected only for the trip abroad.
	expect(screen.queryAllByText('Proof of return')).toHaveLength(proofsOfReturn);
	tap('Proceed');
	expect(onComplete).not.toHaveBeenCalled();

	// Going back takes the notes off the page, so this checks that their acceptance is kept.
	tap(notes);
	tap('Back');
	tap('Next');
	tap('Proceed');
	// The argument is the function that closes the warnings; until it is called they must stay
	// open.
	const [closeWarnings] = onComplete.mock.lastCall;
	expect(onScreen()).toBe('HiddenCityCheckboxesNew');
	act(closeWarnings);
	expect(onScreen()).toBe('Start');
});

test('the visa step lists every country', async () => {
	await open('HiddenCityCheckboxesNew', abroad);
	tap('Next');
	tap('Next');
	expect(screen.getByText(/France and Monaco and Italy/)).toBeTruthy();
});

// In the second case the count is text and the rate is absent, and both figures are expected to be
// the built-in ones.
test.each([
	['the latest figures', { total_travelers: 1234, success_rate: 0.95 }, /1,234 .*95%/],
	['the built-in ones', { total_travelers: '1234' }, /298,967 .*99\.7%/],
])('the statistics are %s', async (_, reply, figures) => {
	request.mockResolvedValue(reply);
	await open('HiddenCityCheckboxesNew');
	// Searches the text of the whole page, so the match holds even if the figures sit in separate
	// elements.
	await waitFor(() => expect(document.body.textContent).toMatch(figures));
	jest.mocked(console.warn).mockClear();
});

test.each(['HiddenCityCheckboxes', 'HiddenCityCheckboxesNew'] as const)(
	'%s closes only by its button, and tells before',
	async (name) => {
		const leave = jest.fn(() => true);
		// Subscribed before the warnings open, so it stands for a listener of the screen beneath:
		// it must hear nothing until they have closed.
		const stop = backButton.subscribe(leave);
		const { onClose } = await open(name);
		deviceEvents.backPressed.emit();
		expect(leave).not.toHaveBeenCalled();
		fireEvent.click(screen.getByTestId('HomeAirport.button.close'));
		expect(onClose).toHaveReturnedWith(name);
		expect(onScreen()).toBe('Start');
		deviceEvents.backPressed.emit();
		expect(leave).toHaveBeenCalledTimes(1);
		stop();
	},
);
