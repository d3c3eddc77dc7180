/*
 * Checks that the map button is disabled until a search has returned its first hotel. The request
 * is held open by a promise that the test resolves itself, so both states of the button can be
 * observed in turn.
 */
import { WithScreen } from '@test/renderScreen';
import { render, screen, waitFor } from '@testing-library/react';
import { Router } from '@/core/backend/Router';
import { hotelSearchIn } from '@/core/searches/HotelSearch';
import { HotelResults } from '../../data/HotelResults';
import { HotelsHeader } from './HotelsHeader';

jest.mock('@/platform/maps/canDrawMaps', () => ({ canDrawMaps: () => true }));

test('a search that has found nothing yet offers no map', async () => {
	// A placeholder until the promise below is created, which runs its executor at once and stores
	// the real `resolve` here.
	let answer = (_reply: object) => {};
	jest.spyOn(Router, 'requestJSON').mockReturnValue(
		new Promise((resolve) => {
			answer = resolve;
		}),
	);
	const results = new HotelResults(hotelSearchIn({ objectID: '1', city: 'Rome' }));
	results.open();
	render(<HotelsHeader canShowMap results={results} />, { wrapper: WithScreen });
	const map = await screen.findByRole<HTMLButtonElement>('button', { name: 'Map' });
	expect(map.disabled).toBe(true);
	const ratings = { review_rating: 8, star_rating: 3 };
	answer({
		success: true,
		hotels: [{ id: 1, name: 'Inn', location: { lat: 1, lng: 1 }, ratings }],
	});
	// The reply reaches the store asynchronously, so the button has to be polled.
	await waitFor(() => expect(map.disabled).toBe(false));
	results.close();
});
