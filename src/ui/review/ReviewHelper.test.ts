/*
 * Checks when marked actions lead to the rating question, by counting the alerts published on the
 * bus. Time is simulated, so that delays and the pause of 30 days can be passed at once.
 */
import { subscribe } from '@/core/bus/bus';
import { EVENTS_ALERT_DID_SHOW } from '@/core/constants/topics';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { journal } from '@/platform/journal';
import type { ReviewActionType } from './ReviewHelper';
import { ReviewHelper } from './ReviewHelper';

const DAY = 24 * 60 * 60 * 1000;
const questions = jest.fn();
// Subscribed once for all tests, which is why the counter is cleared before each of them.
subscribe(EVENTS_ALERT_DID_SHOW, questions);

beforeEach(() => {
	jest.useFakeTimers();
	questions.mockClear();
	// Weight and date are stored, so without this reset one test's actions would carry over into
	// the next.
	LocalDataStorage.setReviewCurrentWeight(0);
	LocalDataStorage.setReviewResetWeightDate(null);
});

const mark = (action: ReviewActionType, times: number) => {
	for (let time = 0; time < times; time++) ReviewHelper.mark(action);
};

test.each<[string, [ReviewActionType, number][], number?]>([
	['five searches', [['FLIGHT_SEARCH', 5]]],
	[
		'three searches and four details',
		[
			['HOTEL_SEARCH', 3],
			['FLIGHT_DETAILS', 4],
		],
	],
	['one booking, after a delay,', [['BOOKING', 1]], 5000],
])('%s trigger the rating question with the last action', (_, actions, later = 0) => {
	const [action, times] = actions.at(-1) ?? ['BOOKING', 1];
	for (const [earlier, count] of actions.slice(0, -1)) mark(earlier, count);
	// Stops one action short, to prove that the question comes with the very last one and not
	// earlier.
	mark(action, times - 1);
	expect(questions).not.toHaveBeenCalled();
	mark(action, 1);
	expect(questions).toHaveBeenCalledTimes(later ? 0 : 1);
	jest.advanceTimersByTime(later);
	expect(questions).toHaveBeenCalledTimes(1);
});

test('who wants to rate gets the store’s page, without a question', () => {
	ReviewHelper.openStorePage();
	expect(journal.read('links', 'open').at(-1)?.args.url).toMatch(/^https:\/\/play\.google\.com/);
	expect(questions).not.toHaveBeenCalled();
});

test('actions are ignored for 30 days after the question', () => {
	mark('BOOKING', 1);
	// This also passes the delay of the first booking, so its question is counted below.
	jest.advanceTimersByTime(30 * DAY);
	mark('BOOKING', 1);
	expect(questions).toHaveBeenCalledTimes(1);
	// The pause runs from the booking itself, not from its question 5 seconds later; otherwise the
	// next booking would still be ignored.
	jest.advanceTimersByTime(1);
	mark('BOOKING', 1);
	jest.advanceTimersByTime(5000);
	expect(questions).toHaveBeenCalledTimes(2);
});
