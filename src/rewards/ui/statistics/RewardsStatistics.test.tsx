/*
 * Tests the statistics screen through what the user reads and taps. The backend is replaced by a
 * mock that collects requests in `calls`, where each waits until the test answers or fails it.
 * `open` renders the screen and removes the first request after answering it, so `calls[0]` is
 * then the next one. The clock starts at noon on 16 May 2030, which fixes the dates in the labels.
 */
import { renderScreen } from '@test/renderScreen';
import { act, fireEvent, screen } from '@testing-library/react';
import type { FormRecord } from '@/core/backend/encodeData';
import { Router } from '@/core/backend/Router';
import { simulatedDevice } from '@/platform/browser/simulatedDevice';
import { RewardsStatistics } from './RewardsStatistics';

interface Call {
	params: FormRecord;
	answer: (reply: object) => Promise<void>;
	fail: () => Promise<void>;
}

/** Requests that wait for the test to answer them. */
let calls: Call[];

beforeEach(() => {
	calls = [];
	jest.spyOn(Router, 'requestJSON').mockImplementation(
		(_, params = {}, signal) =>
			new Promise((resolve, reject) => {
				// Rejects as an aborted fetch does. A promise settles only once, so a later
				// `answer` to a cancelled request has no effect.
				signal?.addEventListener('abort', () => reject(new DOMException('Aborted', 'AbortError')));
				calls.push({
					params,
					// Wrapped in `act`, so that the updates caused by the reply are rendered
					// before the test goes on.
					answer: (reply) => act(async () => resolve({ success: true, ...reply })),
					fail: () => act(async () => reject(new Error('Timeout'))),
				});
			}),
	);
});

/**
 * Seven rows in May: a `first` of 10 gives the days from the 10th to the 16th. It can be 25 at
 * most, as the month doesn't carry over.
 */
const days = (first: number, value: object) =>
	Array.from({ length: 7 }, (_, index) => ({
		date: `2030-05-${String(first + index).padStart(2, '0')}`,
		...value,
	}));

const link = (name: string) => ({ link: { main: name, url: `a.example/${name}` } });
const page = (number: number, ...names: string[]) => ({
	links: { data: names.map(link), numPages: 3, pageNum: number },
});

/**
 * `queueMicrotask` stays real, so work queued with it runs without moving the clock.
 */
const stopClock = () =>
	jest.useFakeTimers({ now: new Date('2030-05-16T12:00:00'), doNotFake: ['queueMicrotask'] });

async function open(reply: object) {
	stopClock();
	renderScreen({ RewardsStatistics });
	await calls.shift()?.answer(reply);
	await act(() => jest.advanceTimersByTimeAsync(10));
}

/**
 * `getByRole` throws unless exactly one element matches, so each tap also checks the label.
 */
const tap = (name: string | RegExp, role = 'button') =>
	act(async () => fireEvent.click(screen.getByRole(role, { name })));

/**
 * The total is nested in the text of the range, so `textContent` returns both.
 */
const range = () => screen.getByText(/^Total May/).textContent;

/**
 * Works only while the income chart is the current type, as its entry opens the list.
 */
async function show(name: string) {
	await tap('Income Chart');
	await tap(name);
}

test('shows the days of the rows, also after other days have failed to load', async () => {
	await open({ income: days(10, { amount: 2 }), clicks: {} });
	expect(range()).toBe('Total May 10 - May 16: $14.00');

	await tap('May 3 - May 9');
	expect(range()).toBe('Total May 3 - May 9: Loading…');
	// After the failure, the range and total return to the days that were loaded last.
	await calls[0]?.fail();
	expect(range()).toBe('Total May 10 - May 16: $14.00');
	expect(String(jest.mocked(console.warn).mock.calls)).toContain('REWARDS_STATS');
	jest.mocked(console.warn).mockClear();

	// A period without earnings still has buttons for other days.
	calls = [];
	await tap('May 3 - May 9');
	// The reply has no rows at all, so the range can't be taken from them.
	for (const { answer } of calls) await answer({ income: [], clicks: null });
	expect(range()).toBe('Total May 3 - May 9: $0.00');
	await tap('May 10 - May 16');
	expect(calls.at(-1)?.params).toMatchObject({ startDate: '2030-05-10', endDate: '2030-05-16' });
});

test('a month stays a month, even if the reply has only some of its days', async () => {
	const answerAll = async (income: object[]) => {
		// `splice` empties the list, so requests made from here on start again at index 0.
		for (const { answer } of calls.splice(0)) await answer({ income });
	};
	await open({ income: days(10, { amount: 2 }) });
	await tap('Monthly', 'radio');
	await answerAll(days(10, { amount: 2 }));
	await tap(/^Mar 17/);
	// Two days of 1 each: the total is 2 and the range shrinks to these days.
	await answerAll(days(1, { amount: 1 }).slice(0, 2));
	expect(range()).toBe('Total May 1 - May 2: $2.00');

	// The request still covers a whole month instead of the two days of the last reply.
	await tap(/^Apr 16/);
	expect(calls[0]?.params).toMatchObject({ startDate: '2030-04-16', endDate: '2030-05-16' });
});

test('shows days and total of clicks that all come from other sources', async () => {
	// Only one source has rows and income is missing, so the days have to come from these clicks.
	// Seven days of 3 make 21.
	await open({ clicks: { other: { data: days(10, { count: 3 }) } } });
	await show('Number of Clicks');
	expect(range()).toBe('Total May 10 - May 16: 21');
});

test('loads links page by page, and from the start in another order', async () => {
	await open({ income: days(10, {}), ...page(1, 'one') });
	await show('Shared Links');
	// An impatient user taps twice.
	for (let taps = 0; taps < 2; taps++) await tap('SHOW MORE');
	// The second tap must not ask for page 2 again while the first request is still open.
	expect(calls.map(({ params }) => params.linksPageNum)).toEqual([2]);
	await tap(/^Total Clicks/);
	expect(calls[1]?.params).toMatchObject({
		linksPageNum: 1,
		linksSortBy: 'numClicks',
		linksSortAsc: false,
	});
	// This page belongs to the old order and arrives after the change, so it must not appear in
	// the list. The row "one" has to go as well.
	await calls[0]?.answer(page(2, 'late'));
	await calls[1]?.answer(page(1, 'most'));
	await tap('SHOW MORE');
	await calls[2]?.answer(page(2, 'next'));
	expect(screen.queryAllByText(/^(one|late|most|next)$/).map((one) => one.textContent)).toEqual([
		'most',
		'next',
	]);

	const column = () => screen.getByRole('button', { name: /^Total Clicks/ }).textContent;
	// Tapping the same column again reverses the arrow at once. When that request fails, the arrow
	// must turn back.
	await tap(/^Total Clicks/);
	expect(column()).toContain('▲');
	await calls.at(-1)?.fail();
	jest.mocked(console.warn).mockClear();
	expect(column()).toContain('▼');
});

test('loads the earnings of today again when the app returns on another day', async () => {
	await open({ summary: { income: { today: 5 } } });
	screen.getByText('$5.00');
	const returnAt = (time: string) => {
		act(() => simulatedDevice.set({ appState: 'background' }));
		jest.setSystemTime(new Date(time));
		act(() => simulatedDevice.set({ appState: 'active' }));
	};
	// Eleven hours later it is still the same day, so nothing is loaded. What counts is the date,
	// not the time away.
	returnAt('2030-05-16T23:00:00');
	expect(calls).toHaveLength(0);
	returnAt('2030-05-17T08:00:00');
	await calls[0]?.answer({ summary: { income: { today: 3 } } });
	await act(() => jest.advanceTimersByTimeAsync(10));
	screen.getByText('$3.00');
});

test('asks until it knows the figures, and waits for the connection while there is none', async () => {
	stopClock();
	const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
	simulatedDevice.set({ connection: 'offline' });
	renderScreen({ RewardsStatistics });
	// The first request is made even without a connection. Once it has failed, a minute passes
	// without another.
	await calls[0]?.fail();
	await pass(60);
	expect(calls).toHaveLength(1);

	act(() => simulatedDevice.set({ connection: 'online' }));
	await pass(0);
	// Being online again triggers the second request at once. After that the pause doubles from 20
	// to 40 seconds. In the first round `calls[1]` fails, there are still two requests after 19
	// seconds, and the third comes at 20.
	for (const [index, pause] of [20, 40].entries()) {
		await calls[index + 1]?.fail();
		await pass(pause - 1);
		expect(calls).toHaveLength(index + 2);
		await pass(1);
		expect(calls).toHaveLength(index + 3);
	}
	jest.mocked(console.warn).mockClear();
});
