/*
 * Runs the address search screen against a mocked `Router.requestURL` and fake timers. Each test
 * starts with `open`, which installs the replies, shows the screen and returns the callback that
 * receives the chosen place. `type`, `done` and `wait` then play the user, while `asked` and
 * `rows` read back the requests and the visible rows. Replies take 100 ms, so the waits decide
 * what has arrived at each step.
 */
import { openScreen, renderScreen } from '@test/renderScreen';
import { act, fireEvent, screen } from '@testing-library/react';
import { Router } from '@/core/backend/Router';
import { LiveParam } from '@/navigation/LiveParam';
import { navigationRef } from '@/navigation/navigation';
import { bookingScreens } from '../../screens';
import { AddressAutocomplete } from './AddressAutocomplete';

const place = {
	formatted_address: '10 Main St, Springfield',
	address_components: [{ types: ['locality'], short_name: 'Springfield' }],
};

/** Each text has one prediction, after 100 ms. */
const replies: Record<string, (query: URLSearchParams) => object> = {
	// The first prediction has no `place_id`, and the tests expect it to be left out of the rows.
	// The second repeats the input, so a row tells which request it came from.
	autocomplete: (query) => ({
		status: 'OK',
		predictions: [
			{ structured_formatting: { main_text: 'Not a place' } },
			{
				place_id: '1',
				structured_formatting: { main_text: `${query.get('input')} in Springfield` },
			},
		],
	}),
	details: () => ({ status: 'OK', result: place }),
};
/**
 * Takes the word between `place/` and `/json`, such as `details`, which is also the key into
 * `replies`.
 */
const kindOf = (url: string) => /place\/(\w+)\/json/.exec(url)?.[1] ?? '';
const request = jest.spyOn(Router, 'requestURL');
const asked = () => request.mock.calls.map(([url]) => kindOf(url));

/**
 * Advances in steps of 10 ms, each in its own `act`, so that effects can run and start new timers
 * in between. `wait(360)` makes 36 steps.
 */
const wait = async (ms: number) => {
	for (let passed = 0; passed < ms; passed += 10) {
		await act(() => jest.advanceTimersByTimeAsync(10));
	}
};
const type = (text: string) => {
	const field = screen.getByRole('textbox', { name: 'Search for Address' });
	fireEvent.change(field, { target: { value: text } });
	return field;
};
const done = () => fireEvent.keyDown(screen.getByRole('textbox'), { key: 'Enter' });
const rows = () =>
	screen.queryAllByRole('button', { name: /Main/ }).map(({ textContent }) => textContent);

/**
 * Entries in `changed` replace the default replies of the same kind.
 */
async function open(changed: typeof replies = {}) {
	jest.useFakeTimers();
	// The reset drops the calls of an earlier `open`, which `asked` would otherwise count.
	request.mockReset().mockImplementation(async (url, { signal } = {}) => {
		await new Promise((resolve) => setTimeout(resolve, 100));
		// The signal is checked after the delay, so a request cancelled while it waits still
		// fails. `usePredictions` doesn't report errors with this message.
		if (signal?.aborted) throw new Error('Aborted');
		// The base lets a relative URL be parsed too; only its query is used.
		const reply = { ...replies, ...changed }[kindOf(url)]?.(new URL(url, 'http://a').searchParams);
		return {
			status: 200,
			statusText: 'OK',
			url,
			headers: new Headers(),
			text: async () => JSON.stringify(reply),
		};
	});
	const onSelectPlace = jest.fn();
	renderScreen({
		// An empty screen below the search, to which closing it returns.
		Start: () => null,
		AddressAutocomplete: { ...bookingScreens.AddressAutocomplete, screen: AddressAutocomplete },
	});
	await openScreen('AddressAutocomplete', { onSelectPlace: new LiveParam(onSelectPlace) });
	await wait(10);
	return onSelectPlace;
}

test('a pause in typing requests places, and a tapped one is returned with its parts', async () => {
	const onSelectPlace = await open();
	type('1');
	// Too short to count as a pause, so "1" is never requested.
	await wait(200);
	type('10 Main');
	await wait(360);
	expect(asked()).toEqual(['autocomplete']);
	// The first row is the typed text itself, the second the prediction.
	expect(rows()).toEqual(['10 Main', '10 Main in Springfield']);
	fireEvent.click(screen.getByText('Springfield', { exact: false }));
	await wait(110);
	expect(onSelectPlace.mock.calls).toEqual([[place]]);
	expect(navigationRef.getCurrentRoute()?.name).toBe('Start');
	// Equal tokens collapse in the set, so a size of 1 means that the suggestions and the details
	// were requested with the same one.
	const tokens = request.mock.calls.map(([url]) => /sessiontoken=(.+)/.exec(url)?.[1]);
	expect(new Set(tokens).size).toBe(1);
});

test('"Done" takes the first place for the current text, or else the text itself', async () => {
	let onSelectPlace = await open();
	type('10 Main');
	await wait(360);
	done();
	await wait(110);
	expect(onSelectPlace).toHaveBeenCalledWith(place);

	onSelectPlace = await open();
	type('10 Main');
	await wait(360);
	// The rows still answer "10 Main" now, so "Done" has to return the typed text, at once and
	// without a request for details.
	type('10 Mainz Rd');
	done();
	expect(onSelectPlace).toHaveBeenCalledWith({ formatted_address: '10 Mainz Rd' });
});

test('an error of the service leaves the search unchanged', async () => {
	const onSelectPlace = await open({
		// Only "Main" gets suggestions. The request for "Main St" is denied, so the row of the
		// earlier text has to stay below the new one.
		autocomplete: (query) =>
			query.get('input') === 'Main'
				? (replies.autocomplete?.(query) ?? {})
				: { status: 'REQUEST_DENIED' },
		// A result without `address_components` is not accepted as a place, so the search stays
		// open.
		details: () => ({ status: 'OK', result: { formatted_address: 'At sea' } }),
	});
	type('Main');
	await wait(360);
	type('Main St');
	await wait(360);
	expect(rows()).toEqual(['Main St', 'Main in Springfield']);
	expect(jest.mocked(console.warn).mock.lastCall?.join()).toContain('REQUEST_DENIED');
	jest.mocked(console.warn).mockClear();
	fireEvent.click(screen.getByText('Springfield', { exact: false }));
	await wait(110);
	expect(onSelectPlace).not.toHaveBeenCalled();
	expect(navigationRef.getCurrentRoute()?.name).toBe('AddressAutocomplete');
});

test('a place that loads after the search has closed is ignored', async () => {
	const onSelectPlace = await open();
	type('10 Main');
	await wait(360);
	fireEvent.click(screen.getByText('Springfield', { exact: false }));
	// Goes back before the 100 ms of the details request are over; the wait after it is long
	// enough for a late reply.
	act(() => navigationRef.goBack());
	await wait(200);
	expect(onSelectPlace).not.toHaveBeenCalled();
});
