/*
 * Runs the real bus with only `reportError` mocked. `score` is shared and its handlers stay
 * subscribed, so those of the first test, one of them throwing, run again when the last test
 * publishes it.
 */
import { reportError } from '@/core/errors';
import { publish, publishTogether, subscribe, topic, unsubscribe } from './bus';

jest.mock('@/core/errors');

const score = topic<number>('score');

test('delivers at once and in order, even if a handler throws', () => {
	const heard: string[] = [];
	const failure = new Error('broken');
	subscribe(score, (points) => heard.push(`first ${points}`));
	subscribe(score, () => {
		throw failure;
	});
	subscribe(score, (points) => heard.push(`last ${points}`));

	publish(score, 7);

	expect(heard).toEqual(['first 7', 'last 7']);
	expect(reportError).toHaveBeenCalledWith('publish score', failure);
});

test('a handler that is removed during a delivery isn’t called any more', () => {
	const closed = topic('closed');
	const late = jest.fn();
	// `second` is read only at the delivery, when it is already assigned. `deliver` loops over a
	// copy that still holds `late`, so its check of the map is what skips it.
	subscribe(closed, () => unsubscribe(second));
	const second = subscribe(closed, late);

	publish(closed);

	expect(late).not.toHaveBeenCalled();
});

test('publishTogether delivers each topic once, with its last payload, when all is written', () => {
	const login = topic('login');
	const price = topic<number>('price');
	const heard: string[] = [];
	let isWritten = false;
	subscribe(price, (amount) => {
		heard.push(`price ${amount}, ${isWritten}`);
		// Events that a handler publishes are delivered at once.
		publish(score, amount);
	});
	subscribe(score, (points) => heard.push(`score ${points}`));
	subscribe(login, () => heard.push('login'));

	publishTogether(() => {
		publish(login);
		// The nested call only runs its callback: price 1 stays held and 2 replaces it.
		publishTogether(() => publish(price, 1));
		publish(price, 2);
		// Publishing again moves `login` behind `price`.
		publish(login);
		isWritten = true;
	});

	expect(heard).toEqual(['price 2, true', 'score 2', 'login']);
});
