/*
 * Renders the price chart with prices of consecutive days, then checks the shown price after a
 * rerender and after key presses.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { PriceHistory } from './PriceHistory';

const DAY = 86_400_000;
/**
 * The last price is today's: (95, 105, 100) puts 95 two days ago.
 */
const pricesUpTo = (...prices: number[]) =>
	prices.map((price, index) => ({ date: Date.now() - (prices.length - 1 - index) * DAY, price }));

test('arrow keys move through the days from today, and a new price of today appears at once', () => {
	const { rerender } = render(<PriceHistory points={pricesUpTo(95, 105, 100)} />);
	const chart = screen.getByRole('slider', { name: 'Price History' });
	screen.getByText('$100');
	rerender(<PriceHistory points={pricesUpTo(95, 105, 90)} />);
	screen.getByText('$90');

	// The third press stays at the oldest day.
	for (const price of ['$105', '$95', '$95']) {
		fireEvent.keyDown(chart, { key: 'ArrowLeft' });
		screen.getByText(price);
	}
	expect(chart.getAttribute('aria-valuetext')).toBe('2 days ago: $95');
});
