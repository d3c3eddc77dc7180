/*
 * Checks the timing of stories with fake timers. The first test goes through two groups by firing
 * the load and error events of their pictures by hand, and the second drives `ProgressArray` alone
 * through several pauses.
 */
import { WithScreen } from '@test/renderScreen';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { StoryItem } from '../../../model/stories/StoryGroup';
import { ProgressArray } from './ProgressArray';
import { Stories } from './Stories';

/**
 * A separate `picture` lets two stories share one, as a2 does with a1.
 */
const hotel = (name: string, picture = name): StoryItem => ({
	image_url: `${picture}.jpg`,
	payload: { type: 'hotel', name, price: {} },
});
const data = [
	{ title: 'A', image_url: '', stories: [hotel('a1'), hotel('a2', 'a1'), hotel('a3')] },
	{ title: 'B', image_url: '', stories: [hotel('b1')] },
];
const onClose = jest.fn();

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

/**
 * Throws if the picture is missing, so each use also checks that it is rendered.
 */
function picture(name: string) {
	const found = document.querySelector(`img[src="${name}.jpg"]`);
	if (!found) throw new Error(`${name} is not on the screen`);
	return found;
}

test('the time of each story starts when its picture has loaded or failed', () => {
	jest.useFakeTimers();
	jest.spyOn(document.documentElement, 'clientWidth', 'get').mockReturnValue(390);
	jest.spyOn(document.documentElement, 'clientHeight', 'get').mockReturnValue(844);
	fireEvent(window, new Event('resize'));
	render(<Stories data={data} onClose={onClose} />, { wrapper: WithScreen });
	// This picture is on the neighbouring page. Loading it must not start any time, so a1 is still
	// there after 9 seconds.
	fireEvent.load(picture('b1'));
	pass(9000);
	expect(screen.queryByText('a1')).toBeTruthy();
	fireEvent.load(picture('a1'));
	pass(3100);
	// The same picture isn't loaded again.
	expect(screen.queryByText('a2')).toBeTruthy();
	pass(3100);
	fireEvent.error(picture('a3'));
	pass(3100);
	// The next place's picture has been ready all the time.
	pass(2700);
	// React renders the change of story when `act` ends, so b1 begins after the full 3100 ms. It
	// has now played 2700 of its 3000 ms.
	expect(onClose).not.toHaveBeenCalled();
	pass(300);
	expect(onClose).toHaveBeenCalledTimes(1);
});

test('holding a story never shortens it, and ends by itself after the limit', () => {
	jest.useFakeTimers();
	const onEnd = jest.fn();
	const play = { count: 1, duration: 3000, hasBegun: true, index: 0, isAway: false, onEnd };
	const { rerender } = render(<ProgressArray {...play} isPaused={false} />);
	// Each value applies after another second: 1 s played, 1 s held, 1 s played, 1 s held. The
	// story then runs on with 2 of its 3 seconds played, and 900 ms more leave 100.
	for (const isPaused of [true, false, true, false]) {
		pass(1000);
		rerender(<ProgressArray {...play} isPaused={isPaused} />);
	}
	pass(900);
	expect(onEnd).not.toHaveBeenCalled();
	rerender(<ProgressArray {...play} isPaused />);
	// The hold has its own limit of 50,000 ms, whatever is left of the story.
	pass(49_000);
	expect(onEnd).not.toHaveBeenCalled();
	pass(1000);
	expect(onEnd).toHaveBeenCalledTimes(1);
});
