/*
 * Counts the requests that `useGames` makes in simulated minutes: on show, after failures and
 * behind another screen.
 */
import { openScreen, renderScreen } from '@test/renderScreen';
import { act } from '@testing-library/react';
import { Router } from '@/core/backend/Router';
import { useGames } from './useGames';

function Banner() {
	useGames();
	return null;
}

test('asks for the winner only while on show, and more rarely after a failure', async () => {
	jest.useFakeTimers();
	const games = {
		current_game: { id: 8 },
		last_game_played: { id: 7, end_time: '2026-03-01T12:00:00Z' },
	};
	const request = jest.spyOn(Router, 'requestJSON').mockResolvedValue(games);
	const requestsIn = async (seconds: number) => {
		// Each call counts only its own stretch of time.
		request.mockClear();
		await act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
		return request.mock.calls.length;
	};
	renderScreen({ Banner, Auth: () => null });
	// Keeps the first load out of the count.
	await requestsIn(1);
	// One request every 5 seconds.
	expect(await requestsIn(60)).toBe(12);

	request.mockRejectedValue(new Error('Timeout'));
	// Leaves room for a request at the old pace before the 30 seconds apply.
	expect(await requestsIn(60)).toBeLessThan(4);
	jest.mocked(console.warn).mockClear();

	await openScreen('Auth', {});
	expect(await requestsIn(60)).toBe(0);
});
