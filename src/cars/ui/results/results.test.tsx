/*
 * Tests the car results, from row heights through the search hook and the whole screen to the time
 * picker. The searches run against a mocked `Router.requestJSON` on fake timers, so a reply takes
 * effect only once `settle` has run. The clock is set wherever the outcome depends on the present
 * time.
 */
import { onlineManager } from '@tanstack/react-query';
import { renderScreen, WithCache } from '@test/renderScreen';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Router } from '@/core/backend/Router';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { setErrorReporter } from '@/core/errors';
import { simulatedDevice } from '@/platform/browser/simulatedDevice';
import type { CarOffer } from '../../model/CarOffer';
import { carRows } from '../carCells';
import { Cars } from './Cars';
import { TimeButton } from './header/TimeButton';
import { useCarResults } from './useCarResults';

/**
 * Both ends are JFK, so the card has one place unless a test replaces an end. `car` overrides
 * single fields of the car.
 */
const offer = (contract_token: string, car: Partial<CarOffer['car']> = {}): CarOffer => ({
	contract_token,
	prepaid: true,
	types: [],
	company: { name: 'Kestrel' },
	car: {
		name: 'Yaris',
		passengers: 4,
		bags: 1,
		transmission: 'Manual',
		unlimited_mileage: false,
		allow_cancellation: false,
		free_cancellation: false,
		...car,
	},
	price: { total: '100' },
	pickup: { airport: 'JFK' },
	dropoff: { airport: 'JFK' },
});

test('the height of a row depends on the lines of its card', () => {
	const full = { unlimited_mileage: true, free_cancellation: true };
	const oneWay = { ...offer('c', full), dropoff: { airport: 'LAX' } };
	// Rows are 20 apart, so the offsets are 0 + 515 + 20 = 535 and 535 + 460 + 20 = 1015. Without
	// the two extras of `full` a row is 55 lower, and a second place makes it 50 higher.
	expect(carRows([offer('a', full), offer('b'), oneWay], 1, false)).toEqual([
		{ length: 515, offset: 0 },
		{ length: 460, offset: 535 },
		{ length: 565, offset: 1015 },
	]);
	// The height grows with the second argument, but not in proportion: 740 is less than 2 * 515 =
	// 1030.
	expect(carRows([offer('a', full)], 2, false)[0]?.length).toBe(740);
});

describe('a search', () => {
	const search = {
		initialPickupCityName: 'Springfield',
		initialPickupCitySlug: 'spi',
		initialPickupDate: '2030-03-14',
		initialPickupTime: '10:30',
		initialDropoffCityName: 'Springfield',
		initialDropoffCitySlug: 'spi',
		initialDropoffDate: '2030-03-16',
		initialDropoffTime: '09:30',
		initialCustCountryCode: 'DE',
	};
	const request = jest.spyOn(Router, 'requestJSON');
	const report = jest.fn();
	const reply = { results: [{ ...offer('a'), cc_required: true }] };

	const show = () => renderHook(useCarResults, { initialProps: search, wrapper: WithCache });
	// Runs timers of up to 10 ms and the promises between them inside `act`, so that the state is
	// rendered before the next check.
	const settle = () => act(() => jest.advanceTimersByTimeAsync(10));

	beforeEach(() => {
		jest.useFakeTimers();
		setErrorReporter(report);
		request.mockResolvedValue(reply);
	});

	test('keeps its cars when a refresh fails or a filter hides them', async () => {
		const { result } = show();
		expect(result.current.isLoading).toBe(true);
		await settle();
		expect(result.current.shown).toHaveLength(1);

		// Only the next request fails. The cars of the first one remain, so neither a failure nor
		// the loading state may show.
		request.mockRejectedValueOnce(new Error('Timeout'));
		act(() => result.current.refresh());
		expect(result.current.isLoading).toBe(false);
		await settle();
		expect(result.current).toMatchObject({ failure: null, isRefreshing: false });

		// The search runs again when the connection returns.
		request.mockReturnValueOnce(new Promise(() => {}));
		// `onlineManager` notifies its listeners only of a change, so it has to go offline first.
		onlineManager.setOnline(false);
		onlineManager.setOnline(true);
		await settle();
		// The first search, the failed refresh and the reconnection make 3 requests. The last
		// never settles, so `isLoading` is checked while it is still running.
		expect(request).toHaveBeenCalledTimes(3);
		expect(result.current.isLoading).toBe(false);

		const { filters } = result.current;
		// The only car is from Kestrel, so this hides it. `failure` stays null because it depends
		// on the cars found, not on those shown.
		act(() => result.current.changeFilters({ ...filters, carCompany: { Kestrel: false } }));
		expect(result.current).toMatchObject({ failure: null, shown: [] });
		act(() => result.current.resetFilters());
		expect(result.current.shown).toHaveLength(1);
	});

	test('for another place of the same name never shows the old cars', async () => {
		const { result, rerender } = show();
		await settle();
		request.mockRejectedValueOnce(new Error('Timeout'));
		// Only the slug changes while the name stays Springfield, so cars matched by name would
		// wrongly remain.
		rerender({ ...search, initialPickupCitySlug: 'sgf' });
		expect(result.current).toMatchObject({ isLoading: true, shown: [] });
		await settle();
		expect(result.current).toMatchObject({
			isLoading: false,
			failure: new Error('Timeout'),
			shown: [],
		});

		// The old results aren't cached either.
		rerender(search);
		expect(result.current).toMatchObject({ isLoading: true, shown: [] });
		await settle();
		expect(result.current.shown).toHaveLength(1);
	});

	test('begins later if its pick-up has passed, as that of a recent search may have', async () => {
		// The pick-up at 10:30 on this day has passed. The request asks for 15:30 instead, half an
		// hour from now.
		jest.setSystemTime(new Date('2030-03-14T15:00'));
		renderScreen({ CarsList: { screen: Cars, initialParams: search } });
		await settle();
		expect(request).toHaveBeenCalledWith(
			'CAR_SEARCH',
			expect.objectContaining({
				pickup: { location: 'spi', date: '2030-03-14', time: '15:30' },
				cust_country_code: 'DE',
			}),
			expect.anything(),
		);
	});

	test('left open overnight, asks for today', async () => {
		jest.setSystemTime(new Date('2030-03-14T09:00'));
		renderScreen({ CarsList: { screen: Cars, initialParams: search } });
		await settle();
		// Moves the clock first and then brings the app back from the background, so the screen
		// sees the new time when it becomes active.
		const returnAt = (moment: string) => {
			jest.setSystemTime(new Date(moment));
			act(() => simulatedDevice.set({ appState: 'background' }));
			act(() => simulatedDevice.set({ appState: 'active' }));
			return settle();
		};
		// Forgets the request made on opening, so the next check sees only what the return causes.
		request.mockClear();
		// It is still the day of the search, so nothing is sent although 10:30 has passed.
		await returnAt('2030-03-14T20:00');
		expect(request).not.toHaveBeenCalled();
		await returnAt('2030-03-15T08:00');
		// On the next day the pick-up moves to the 15th and keeps 10:30, which is still ahead at
		// 08:00. The drop-off on the 16th is unaffected.
		expect(request).toHaveBeenCalledWith(
			'CAR_SEARCH',
			expect.objectContaining({
				pickup: { location: 'spi', date: '2030-03-15', time: '10:30' },
				dropoff: { location: 'spi', date: '2030-03-16', time: '09:30' },
			}),
			expect.anything(),
		);
	});

	test('that the backend refuses says why and can be repeated', async () => {
		// The request succeeds, but its body reports a refusal, whose message has to reach the
		// screen. This reply stays in force until the mock is changed before the retry.
		request.mockResolvedValue({ success: false, message: 'Too many searches' });
		renderScreen({ CarsList: { screen: Cars, initialParams: search } });
		await settle();
		screen.getByText('Too many searches');
		request.mockResolvedValue(reply);
		fireEvent.click(screen.getByRole('button', { name: 'Retry' }));
		await settle();
		screen.getByText('Yaris');
	});
});

describe('the time of a rental', () => {
	const onChange = jest.fn();
	const rental = {
		initialPickupDate: '2030-03-14',
		initialPickupTime: '15:00',
		initialDropoffDate: '2030-03-16',
		initialDropoffTime: '09:30',
	};
	// The picker's value is in milliseconds from the start of 1970 in UTC, so 11:00 is 11 *
	// 3,600,000 = 39,600,000.
	const pick = (time: string) =>
		fireEvent.change(screen.getByTestId('Cars.navigation.header.pickupTimePicker'), {
			target: { value: String(Date.parse(`1970-01-01T${time}Z`)) },
		});

	beforeEach(() => {
		// Noon on the day of pick-up makes 11:00 a past time and 16:30 a possible one.
		jest.useFakeTimers({ now: new Date('2030-03-14T12:00') });
		onChange.mockClear();
	});

	test('changes at once, but not to a time in the past', () => {
		render(<TimeButton end="pickup" onChange={onChange} rental={rental} />);
		pick('11:00');
		expect(onChange).not.toHaveBeenCalled();
		pick('16:30');
		expect(onChange).toHaveBeenCalledWith({ ...rental, initialPickupTime: '16:30' });
	});

	// Each case has the turns of the wheel and the time reported on closing. A past time leaves
	// the earlier choice in place; going back to 15:00 or not turning at all reports nothing.
	test.each([
		[['16:00', '11:00'], '16:00'],
		[['16:00', '15:00'], undefined],
		[[], undefined],
	])('is set when the wheel closes: %j', (turns, taken) => {
		jest.replaceProperty(DeviceProfile, 'isIOS', true);
		render(
			<SafeAreaProvider initialMetrics={initialWindowMetrics}>
				<TimeButton end="pickup" onChange={onChange} rental={rental} />
			</SafeAreaProvider>,
		);
		fireEvent.click(screen.getByRole('button'));
		turns.forEach(pick);
		expect(onChange).not.toHaveBeenCalled();
		fireEvent.click(screen.getByText('Close'));
		expect(onChange.mock.calls).toEqual(taken ? [[{ ...rental, initialPickupTime: taken }]] : []);
	});
});
