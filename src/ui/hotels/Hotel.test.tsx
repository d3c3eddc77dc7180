/*
 * Checks the whole text of a hotel card for different rates, and what a tap hands over when there
 * are no photos.
 */
import { fireEvent, render } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { Hotel } from './Hotel';

const hotel = { name: 'Sea View', photos: [], rating: 8.96, stars: 4 };
const rates = (ridevadir_low_rate: number, tarvolin_new_rate?: number) => ({
	price: { ridevadir_low_rate, tarvolin_new_rate },
});

test.each<[string, Partial<ComponentProps<typeof Hotel>>, string]>([
	['no price', {}, ''],
	["a partner's rate", rates(120), 'Price per night$120'],
	['an exclusive rate', rates(200.9, 100.2), 'Price per night50% off$200$100Exclusive Rate'],
	['one cheaper by cents', rates(99.9, 99.6), 'Price per night$99Exclusive Rate'],
	['the same rate twice', rates(99, 99), 'Price per night$99'],
	[
		'an own rate without its marks',
		{ ...rates(200, 100), showTarvolinRate: false, showDiscountPercents: false },
		'Price per night$200$100',
	],
])('a hotel with %s', (_, props, text) => {
	const { container } = render(<Hotel {...hotel} {...props} />);
	expect(container.textContent).toBe(`ACTUAL ROOM MAY VARYSea View9.0 Excellent${text}`);
});

test('a tap reports no photo when none could be loaded', () => {
	const onPress = jest.fn();
	const { getByText } = render(<Hotel {...hotel} onPress={onPress} />);
	fireEvent.click(getByText('Sea View'));
	// One call with exactly one argument, which is undefined.
	expect(onPress.mock.calls).toEqual([[undefined]]);
});
