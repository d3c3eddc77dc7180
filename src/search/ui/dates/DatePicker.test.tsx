/*
 * Tests the date picker as a whole, inside a real navigator with a Home screen below it. Each test
 * opens the picker with its own params, taps days or buttons by their visible text or label, and
 * checks the dates handed to a shared mock callback, the drawn days or the prices. Time is faked
 * and the backend request is mocked, so the clock has to be moved on by hand before the calendar
 * and its prices appear. The shared mocks are emptied before each test.
 */
import { createStaticNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { UserCurrencyContext } from '@/contexts/session';
import { Router } from '@/core/backend/Router';
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { FareClass } from '@/core/passengers/FareClass';
import { Passengers } from '@/core/passengers/Passengers';
import { mapAirportCodeToSuggestion } from '@/core/places/makeFlightSuggestion';
import { flightDatesOf } from '@/core/searches/FlightSearch';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { LiveParam } from '@/navigation/LiveParam';
import { navigationRef } from '@/navigation/navigation';
import { simulatedDevice } from '@/platform/browser/simulatedDevice';
import type { DatePickerParams } from '../../routes';
import { DatePicker } from './DatePicker';
import type { Day } from './Day';

/**
 * Jest moves the mock factory below above the imports and lets it use outer variables just when
 * their names begin with "mock".
 */
const mockDrawn: string[] = [];
// Wraps the real day, so that it behaves as usual while each of its renders leaves its date in the
// list.
jest.mock('./Day', () => {
	const actual = jest.requireActual('./Day');
	return {
		Day(props: ComponentProps<typeof Day>) {
			mockDrawn.push(props.day);
			return actual.Day(props);
		},
	};
});

const { ONE_WAY, ROUND_TRIP } = DatePickerSelectionType;
const { FLIGHTS, HOTELS } = SuggestionsViewType;

const answer = jest.fn();
const Home = () => null;
const Navigation = createStaticNavigation(
	createNativeStackNavigator({ screens: { Home, DatePicker } }),
);

/**
 * Renders the navigator, opens the picker on top of Home and waits until it is ready. The returned
 * function renders the same tree with another currency rate, which shows whether an open picker
 * follows the change.
 */
async function open(params: Omit<DatePickerParams, 'didTapSearchButton'>, currency_rate = 1) {
	const picker = (rate: number) => (
		<UserCurrencyContext value={{ currency_code: 'EUR', currency_rate: rate }}>
			<Navigation ref={navigationRef} />
		</UserCurrencyContext>
	);
	const { rerender } = render(picker(currency_rate));
	const given = { ...params, didTapSearchButton: new LiveParam(answer) };
	act(() =>
		navigationRef.dispatch({
			type: 'NAVIGATE',
			payload: { name: 'DatePicker', params: given },
		}),
	);
	await wait();
	return (rate: number) => rerender(picker(rate));
}

/**
 * One second is longer than the 200 ms entrance of the picker. The async variant also lets
 * promises settle between timers, so the mocked prices arrive as well.
 */
const wait = () => act(() => jest.advanceTimersByTimeAsync(1000));
const tap = (...days: string[]) => {
	for (const day of days) fireEvent.click(screen.getByLabelText(day));
};
/**
 * The days in the middle of a range count as pressed too. The text is the bare number as long as
 * no prices are shown.
 */
const chosenDays = () =>
	screen.getAllByRole('button', { pressed: true }).map((day) => day.textContent);

beforeEach(() => {
	// "Today" is Monday, March 10th. A time without a zone is read as local time, so the day is
	// the same wherever the tests run.
	jest.useFakeTimers({ now: new Date('2025-03-10T12:00:00') });
	// Emptied in place, because the mocked day keeps pushing to this same array.
	mockDrawn.length = 0;
	answer.mockClear();
	// Amounts are in hundredths: 250_00 is shown as 250.
	const depart = [
		[['2025-03-12'], [100_00]],
		[['2025-03-14'], [250_00]],
	];
	// Spying on a method that is already mocked gives back the same mock, so the calls of earlier
	// tests have to be cleared for the check that nothing was requested.
	jest
		.spyOn(Router, 'requestJSON')
		.mockClear()
		.mockImplementation(async () => ({ success: true, depart }));
});

test('a tap renders only the days whose position in the range changes', async () => {
	await open({
		viewType: HOTELS,
		type: ROUND_TRIP,
		fromDate: '2025-03-12',
		toDate: '2025-03-14',
	});
	mockDrawn.length = 0;
	tap('Thu, Mar 20th');
	// The 20th starts a new range, so the 12th to 14th lose their place and the 20th gets one. The
	// list is copied before sorting, and sorted because the order of rendering doesn't matter.
	expect([...mockDrawn].sort()).toEqual(['2025-03-12', '2025-03-13', '2025-03-14', '2025-03-20']);
	mockDrawn.length = 0;
	tap('Tue, Mar 18th');
	// The 18th lies before the 20th, so it becomes the new start: the 18th and 19th join the
	// range, and the 20th turns from a lone day into its end.
	expect([...mockDrawn].sort()).toEqual(['2025-03-18', '2025-03-19', '2025-03-20']);
	expect(chosenDays()).toEqual(['18', '19', '20']);
});

test('returns the dates once, after closing', async () => {
	await open({ viewType: HOTELS, type: ROUND_TRIP, fromDate: '2025-03-12', toDate: '2025-03-14' });
	// Checked inside the callback, as the order of closing and answering can't be seen afterwards.
	answer.mockImplementation(() => {
		expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
	});
	// Over, and a first night without a last.
	tap('Sun, Mar 9th', 'Sun, Mar 16th', 'Sun, Mar 16th');
	fireEvent.click(screen.getByText('Search Mar 16'));
	expect(answer).not.toHaveBeenCalled();

	tap('Tue, Mar 18th');
	const button = screen.getByText('Search Mar 16 - Mar 18');
	// Both clicks share one act, so the second one comes before the screen has been updated for
	// the first.
	act(() => {
		fireEvent.click(button);
		fireEvent.click(button);
	});
	expect(answer.mock.calls).toEqual([[{ fromDate: '2025-03-16', toDate: '2025-03-18' }]]);
});

test('left open overnight, never returns a day that has passed', async () => {
	await open({ viewType: HOTELS, type: ROUND_TRIP, fromDate: '2025-03-10', toDate: '2025-03-14' });
	// The clock moves first, so that the date read when the app becomes active again is March
	// 11th. The first night then moves from the 10th to the 11th, the last one stays, and a tap on
	// the 10th does nothing.
	jest.setSystemTime(new Date('2025-03-11T08:00:00'));
	act(() => simulatedDevice.set({ appState: 'background' }));
	act(() => simulatedDevice.set({ appState: 'active' }));
	tap('Mon, Mar 10th');
	fireEvent.click(screen.getByText('Search Mar 11 - Mar 14'));
	expect(answer.mock.calls).toEqual([[{ fromDate: '2025-03-11', toDate: '2025-03-14' }]]);
});

test('stays at its month when the window gets higher', async () => {
	await open({ viewType: FLIGHTS, type: ONE_WAY, fromDate: '2025-06-10' });
	// The test DOM does no layout, so the size of the window is faked here and announced by the
	// resize event.
	jest.spyOn(document.documentElement, 'clientWidth', 'get').mockReturnValue(390);
	jest.spyOn(document.documentElement, 'clientHeight', 'get').mockReturnValue(844);
	act(() => window.dispatchEvent(new Event('resize')));
	const list = screen.getByTestId('DatePicker.Calendar.DateSelect.container');
	// June begins in the 15th week, and weeks now have 46 points.
	expect(list.scrollTop).toBe(14 * 46);
});

test('one way removes the return date and is remembered, even if the picker is dismissed', async () => {
	await open({ viewType: FLIGHTS, type: ROUND_TRIP, fromDate: '2025-03-12', toDate: '2025-03-14' });
	// The search button is left untouched: the type has to be stored by this tap alone.
	fireEvent.click(screen.getByText('ONE-WAY'));
	expect(screen.getByText('Search Mar 12')).toBeTruthy();
	expect(LocalDataStorage.getMostRecentFlightSearchType()).toBe(ONE_WAY);
});

test("shows prices below their days in the user's currency", async () => {
	const changeRate = await open({
		viewType: FLIGHTS,
		type: ONE_WAY,
		fromDate: '2025-03-12',
		fromAirportCode: 'JFK',
		toAirportCode: 'LAX',
	});
	const priceOf = (day: string) => screen.getByLabelText(day).nextElementSibling?.textContent;
	expect(priceOf('Fri, Mar 14th')).toBe('250');
	changeRate(1.15);
	// 100 at a rate of 1.15 has to show 115, although the floating-point product lies just below
	// it.
	expect(priceOf('Wed, Mar 12th')).toBe('115');
	expect(screen.getByTestId('DatePicker.Flex.price').textContent).toBe('€115');
});

test.each([
	[
		'business class, since the calendar only knows the prices of economy',
		FareClass.BUSINESS,
		mapAirportCodeToSuggestion('JFK'),
	],
	['a flight whose origin is missing', FareClass.ECONOMY, undefined],
])('there is no chart for %s', async (_, fareClass, srcSuggestion) => {
	const search = {
		srcSuggestion,
		dstSuggestion: mapAirportCodeToSuggestion('LAX'),
		departureDate: '2025-03-12',
		returnDate: undefined,
		passengers: new Passengers(),
		fareClass,
	};
	// Either case leaves the picker without a priced search, so there is neither a request nor a
	// chart.
	await open(flightDatesOf(search));
	expect(Router.requestJSON).not.toHaveBeenCalled();
	expect(screen.queryByTestId('DatePicker.Flex.container')).toBeNull();
});
