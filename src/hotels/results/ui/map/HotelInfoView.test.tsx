/*
 * Renders the card with different pairs of rates and compares its whole text, then checks that one
 * click opens the hotel exactly once.
 */
import { fireEvent, render } from '@testing-library/react';
import type { HotelResult } from '@/core/hotels/HotelResult';
import type { HotelRates } from '@/core/prices/hotelPrices';
import { HotelInfoView } from './HotelInfoView';

const hotel: HotelResult = {
	id: 1,
	name: 'Sea View',
	location: { lat: 0, lng: 0 },
	photos: [],
	amenity_codes: [],
	ratings: {},
};

// Columns: case, rates, expected price, expected marks. Against a partner's rate of 100, our 80
// gives "20% off"; 100 and 120 save nothing and give no marks.
test.each<[string, HotelRates, string, string]>([
	['a cheaper rate of our own', { tarvolin_new_rate: 80 }, '$80', '20% offExclusive Rate'],
	['the same rate twice', { tarvolin_new_rate: 100 }, '$100', ''],
	['a dearer rate of our own', { tarvolin_new_rate: 120 }, '$120', ''],
	['no rate of our own', { tarvolin_new_rate: null }, '$100', ''],
	["no partner's rate", { tarvolin_new_rate: 80, ridevadir_low_rate: null }, '$80', ''],
])('a hotel with %s', (_, rates, price, marks) => {
	const onOpen = jest.fn();
	// The row's rates are spread last, so the null in the last case replaces the default of 100.
	const offered = { ...hotel, rates: { ridevadir_low_rate: 100, ...rates } };
	const { container, getByRole } = render(<HotelInfoView hotel={offered} onOpen={onOpen} />);
	expect(container.textContent).toBe(`Actual room may vary${marks}Sea View${price}/night`);
	fireEvent.click(getByRole('button'));
	expect(onOpen.mock.calls).toEqual([[offered]]);
});
