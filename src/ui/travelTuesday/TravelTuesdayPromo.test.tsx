/*
 * Plays the loading layout through midnight with fake timers: first the countdown without a
 * button, then the code, which is copied by a tap. The clipboard is mocked, so the test decides
 * whether a copy succeeds.
 */
import { act, fireEvent, render } from '@testing-library/react';
import { Constants } from '@/core/constants/Constants';
import { clipboard } from '@/platform/links/clipboard';
import { TravelTuesdayPromo } from './TravelTuesdayPromo';

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

test('the code appears on the day, and a tap copies it', async () => {
	jest.useFakeTimers({ now: new Date('2025-12-01T23:59:59') });
	const setText = jest.spyOn(clipboard, 'setText').mockResolvedValue(true);
	const { getByRole, getByText, queryByRole, queryByText } = render(
		<TravelTuesdayPromo viewType="loading" />,
	);
	getByText('Travel Tuesday Countdown');
	expect(queryByRole('button')).toBeNull();
	await pass(1100);

	const code = getByRole('button');
	expect(code.textContent).toBe(Constants.TRAVEL_TUESDAY_PROMO_CODE);
	fireEvent.click(code);
	expect(setText).toHaveBeenCalledWith(Constants.TRAVEL_TUESDAY_PROMO_CODE);
	// The second tap comes 1.5 s after the first. At 1.9 s after the second tap, 3.4 s after the
	// first, the message still shows, so each tap restarts its time; 0.2 s later it is gone.
	await pass(1500);
	fireEvent.click(code);
	await pass(1900);
	getByText('Code copied');
	await pass(200);
	expect(queryByText('Code copied')).toBeNull();

	// A browser that refuses access to the clipboard.
	setText.mockResolvedValue(false);
	fireEvent.click(code);
	await pass(100);
	expect(queryByText('Code copied')).toBeNull();
});
