import { reportError } from '@/core/errors';
import { publish, subscribe, topic, unsubscribe } from './bus';

jest.mock('@/core/errors');

const score = topic<number>('score');

test('delivers at once and in order, also past a handler that fails', () => {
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

test('a subscription ended during a delivery hears nothing more', () => {
	const closed = topic('closed');
	const late = jest.fn();
	subscribe(closed, () => unsubscribe(second));
	const second = subscribe(closed, late);

	publish(closed);

	expect(late).not.toHaveBeenCalled();
});
