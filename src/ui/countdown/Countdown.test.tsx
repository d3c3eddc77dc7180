/*
 * Checks how seconds are split into groups of digits, and how a mounted countdown behaves as fake
 * time passes from `now`.
 */
import { act, render } from '@testing-library/react';
import { Countdown, timeComponents } from './Countdown';

const now = Date.parse('2025-03-01T12:00:00Z');
const shown = ({ textContent }: HTMLElement) => textContent;

beforeEach(() => jest.useFakeTimers({ now }));

// 93,784 is 86,400 + 2 × 3,600 + 3 × 60 + 4.
test.each([
	[93_784, true, '01:02:03:04'],
	[93_600, false, '26:00:00'],
	[86_399.9, true, '23:59:59'],
	[100 * 86_400, true, '100:00:00:00'],
	[-5, true, '00:00:00'],
])('%s seconds, with days %s: %s', (seconds, hasDays, text) => {
	// Missing days are undefined; left in, they would join as a leading colon.
	const parts = Object.values(timeComponents(seconds, hasDays));
	expect(parts.filter((part) => part !== undefined).join(':')).toBe(text);
});

test('ticks to zero, calls onZero once and stops', () => {
	const onZero = jest.fn();
	const { container, rerender } = render(<Countdown endTimestamp={now + 2000} onZero={onZero} />);
	expect(shown(container)).toBe('00:00:02');
	act(() => jest.advanceTimersByTime(5000));
	expect(shown(container)).toBe('00:00:00');
	expect(onZero).toHaveBeenCalledTimes(1);

	// Five seconds have passed, so 60 remain. The new end is read once but starts no interval,
	// hence still a full minute one second later.
	rerender(<Countdown endTimestamp={now + 65_000} labelsPosition="bottom" onZero={onZero} />);
	act(() => jest.advanceTimersByTime(1000));
	expect(shown(container)).toBe('00hours:01minutes:00seconds');
});
