import { act, fireEvent, render } from '@testing-library/react';
import { Constants } from '@/core/constants/Constants';
import { clipboard } from '@/platform/clipboard';
import { TravelTuesdayPromo } from './TravelTuesdayPromo';

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

test('the code appears on the day, and a tap copies it', () => {
	jest.useFakeTimers({ now: new Date('2025-12-01T23:59:59') });
	const setText = jest.spyOn(clipboard, 'setText').mockResolvedValue(true);
	const { getByRole, getByText, queryByRole, queryByText } = render(
		<TravelTuesdayPromo viewType="loading" />,
	);
	getByText('Travel Tuesday Countdown');
	expect(queryByRole('button')).toBeNull();
	pass(1100);

	const code = getByRole('button');
	expect(code.textContent).toBe(Constants.TRAVEL_TUESDAY_PROMO_CODE);
	fireEvent.click(code);
	expect(setText).toHaveBeenCalledWith(Constants.TRAVEL_TUESDAY_PROMO_CODE);
	pass(1500);
	fireEvent.click(code);
	pass(1900);
	getByText('Code copied');
	pass(200);
	expect(queryByText('Code copied')).toBeNull();
});
