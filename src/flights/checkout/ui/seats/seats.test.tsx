/*
 * Runs the seat table together with the real seat map screen, replacing only the backend's answers
 * and the alerts. A small parent component holds the fare class and seats, so that an upgrade or a
 * choice flows back as props. The tests follow a tap through loading to its outcome: an upgrade
 * and a choice of seats, or an error.
 */
import { cache, renderScreen } from '@test/renderScreen';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { delay } from '@/core/delay';
import type { FareClass } from '@/core/passengers/FareClass';
import { sampleTrip } from '@/core/trip/sampleReply.fixture';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import type { SeatTable } from '../../model/seatMap';
import { SeatMap } from './SeatMap';
import { SeatSelection } from './SeatSelection';

const trip = sampleTrip({
	segments: ['AA1 JFK 2030-01-10T08:00:00-05:00 LAX 2030-01-10T11:00:00-08:00'],
});
const economy = { fare_class: 'economy', name: '', upsell_per_person: 25 } as const;
const onOfferChange = jest.fn();
/**
 * The table of the latest render, for the tests to inspect.
 */
let seats: SeatTable;

/** Passes the reported changes back, as the checkout does. */
function Checkout() {
	// Starting in basic economy makes `upgrade` available until the switch to economy.
	const [fareClass, setFareClass] = useState<FareClass>('basic-economy');
	const [table, setTable] = useState<SeatTable>([]);
	seats = table;
	return (
		<SeatSelection
			fareClass={fareClass}
			onChange={setTable}
			onOfferChange={onOfferChange}
			onUpgrade={setFareClass}
			partner="Polar Air"
			seats={table}
			showSummary={false}
			tiny="token"
			travelers={[{ name_first: 'Ada' }, { name_first: 'Charles' }]}
			trip={trip}
			upgrade={fareClass === 'basic-economy' ? economy : undefined}
		/>
	);
}

/**
 * The first test answers with 20 for basic economy, which leads to the upgrade offer, and with 0
 * for economy, which opens the map.
 */
const seatMap = (paid: number) => {
	const seatOf = (code: string) => ({ type: 'seat', code, status: 'available', paid });
	const row = { number: 1, seat_data: [seatOf('1A'), seatOf('1B')] };
	return { success: true, seatMap: [{ deck_data: [{ row_data: [row] }] }] };
};

/**
 * Answers by fare class, looked up at each request, so a test can change one between two loads.
 * They are functions so that an answer can also be a rejection.
 */
const answers = new Map<unknown, () => Promise<object>>();
jest.spyOn(Router, 'requestJSON').mockImplementation(async (_, data) => {
	const answer = answers.get(Object(data).fare_class);
	return (await answer?.()) as never;
});
/**
 * The alert does nothing by itself; the test confirms it by calling `okAction`.
 */
const ask = jest.spyOn(AlertHelper, 'showOkCancel').mockImplementation(() => {});
const record = jest.spyOn(AnalyticsHelper, 'addTapButtonEvent');
const inform = jest.spyOn(AlertHelper, 'showInfo').mockImplementation(() => {});

async function tapCell() {
	const [cell] = await screen.findAllByText('Select Seat');
	if (cell) fireEvent.click(cell);
}

test('an upgrade adds a choice of seats, which travellers get in turn', async () => {
	answers.set('basic-economy', async () => seatMap(20)).set('economy', async () => seatMap(0));
	renderScreen({ Checkout, SeatMap });
	// The tap waits until the seat maps have loaded.
	await tapCell();
	await waitFor(() => expect(ask.mock.lastCall?.[1]).toContain('upgrade for $25/person'));
	// Exactly one report: none was made while the maps were loading.
	expect(onOfferChange.mock.calls).toEqual([[true]]);

	act(() => ask.mock.lastCall?.[2].okAction?.());
	fireEvent.click(await screen.findByRole('button', { name: '1A' }));
	fireEvent.click(screen.getByRole('button', { name: '1B' }));
	// There is no 'select', because the map was opened by the upgrade and not by a tap of its own.
	expect(record.mock.calls.map(([name]) => name)).toEqual(['upgrade', 'seat_map']);
	expect(seats).toEqual([['1A'], ['1B']]);
	fireEvent.click(screen.getByRole('button', { name: '2: 1B' }));
	// Tapping the seat of the second traveller gives 1B to the first and leaves the second with
	// null.
	expect(seats).toEqual([['1B'], [null]]);

	// After a sign-in the seat maps are loaded again, and the chosen seats don't depend on it.
	answers.set('economy', async () => ({ success: false }));
	// The reload now fails for economy, but the seats already chosen keep the offer true.
	await act(() => cache.resetQueries().then(delay(10)));
	expect(onOfferChange).toHaveBeenLastCalledWith(true);
});

test('a tap that waits for seat maps shows an error if they fail', async () => {
	answers.set('basic-economy', () => Promise.reject(new Error('Timeout')));
	renderScreen({ Checkout, SeatMap });
	await tapCell();
	await waitFor(() => expect(inform).toHaveBeenCalledWith('Error', 'Please try again later.'));
	// Without maps, an upgrade or chosen seats, nothing is offered.
	expect(onOfferChange).toHaveBeenLastCalledWith(false);
	jest.mocked(console.warn).mockClear();
});
