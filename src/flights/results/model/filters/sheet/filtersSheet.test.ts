/*
 * Runs the filters sheet through its life: open it over sample trips, edit it, refresh it with
 * other trips, reset it, and compare what sheetFilters reports. Edits return new sheets, so a test
 * can branch several times from one constant such as `nonstop`. The expected values also pin down
 * rules spread over several functions, such as how remembered choices treat options that appear
 * later.
 */
import { manyFlights } from '@/core/trip/manyFlights.fixture';
import { sampleTrip, sampleTrips } from '@/core/trip/sampleReply.fixture';
import { applyFilters } from '../applyFilters';
import {
	chooseDuration,
	chooseOptions,
	chooseSort,
	chooseStops,
	chooseTimes,
	selectedStops,
} from './editSheet';
import { resetSheet, sheetFilters } from './FiltersSheet';
import { loadSheet, openSheet, refreshSheet } from './openSheet';

/**
 * `hours` may be at most 15, since the landing stays on the same day: 5 gives 13:00, 15 gives
 * 23:00. Both ends share one UTC offset, so the flight lasts exactly `hours`.
 */
const flight = (code: string, from: string, to: string, hours: number) => ({
	segments: [
		`${code} ${from} 2030-01-10T08:00:00-05:00 ${to} 2030-01-10T${String(8 + hours).padStart(2, '0')}:00:00-05:00`,
	],
});
const hop = (from: string, leaves: string, to: string, lands: string) =>
	`AA1 ${from} 2030-01-10T${leaves}:00-05:00 ${to} 2030-01-10T${lands}:00-05:00`;

const american = flight('AA1', 'JFK', 'LAX', 5);
const delta = flight('DL1', 'EWR', 'LAX', 8);
/**
 * Flights of 1 h and 4 h with a 1 h layover. The short first flight matters in the test of the
 * longest flight.
 */
const oneStop = {
	segments: [hop('JFK', '08:00', 'CLT', '09:00'), hop('CLT', '10:00', 'LAX', '14:00')],
};
const twoStops = {
	segments: [
		hop('JFK', '08:00', 'CLT', '09:00'),
		hop('CLT', '10:00', 'DEN', '11:00'),
		hop('DEN', '12:00', 'LAX', '14:00'),
	],
};

test('an unchanged sheet sets no filter', () => {
	expect(sheetFilters(openSheet(sampleTrips(manyFlights(50))))).toBeUndefined();
});

test('a deselected airline stays so when it comes back, a new one is selected', () => {
	const first = openSheet(sampleTrips([american, delta]));
	const dropped = chooseOptions(first, 'airlines', { DL: false });
	// Delta is gone from the trips here, yet its `false` must survive in the result for the next
	// refresh to find.
	const without = refreshSheet(dropped, sampleTrips([american]));
	expect(sheetFilters(without)).toEqual({ airlines: { AA: true, DL: false } });
	const again = refreshSheet(without, sampleTrips([delta, flight('UA1', 'JFK', 'LAX', 6)]));
	expect(again.airlines).toMatchObject({ DL: false, UA: true });
});

test('“only Delta” outlasts a new order, replies without Delta, and new airlines', () => {
	// One airline selected and the others not: here an airline that turns up later, B6, must start
	// deselected. With AA selected and DL not, as in the test above, a new one starts selected.
	const onlyDelta = { AA: false, DL: true, UA: false };
	const first = openSheet(sampleTrips([american]), { airlines: onlyDelta });
	const later = sampleTrips([american, flight('B61', 'JFK', 'LAX', 6)]);
	expect(sheetFilters(refreshSheet(chooseSort(first, 'duration'), later))).toEqual({
		sort: 'duration',
		airlines: { ...onlyDelta, B6: false },
	});
	// The reset empties `remembered`, so nothing is left that could deselect AA or B6.
	expect(sheetFilters(refreshSheet(resetSheet(first), later))).toBeUndefined();
	// Also if the others were deselected one by one.
	const united = flight('UA1', 'JFK', 'LAX', 6);
	const all = openSheet(sampleTrips([american, delta, united]));
	const last = chooseOptions(chooseOptions(all, 'airlines', { AA: false }), 'airlines', {
		UA: false,
	});
	expect(refreshSheet(last, later).airlines).toEqual({ ...onlyDelta, B6: false });
});

test('a return’s airport is remembered too', () => {
	const returns = sampleTrips(
		[flight('AA1', 'LAX', 'JFK', 5), flight('AA2', 'BUR', 'EWR', 5)],
		sampleTrip(american),
	);
	// On the return page, source airports are remembered under `to`. The refresh must look under
	// the same key, or BUR would come back selected.
	const edited = chooseOptions(openSheet(returns), 'srcAirports', { BUR: false });
	expect(refreshSheet(edited, returns)).toMatchObject({
		srcAirports: { LAX: true, BUR: false },
		dstAirports: { JFK: true, EWR: true },
	});
});

test('the highest number of stops allows any number, also for later trips', () => {
	const trips = sampleTrips([american, oneStop]);
	const sheet = openSheet(trips);
	expect(selectedStops(sheet)).toBe('one');
	// The offered stops are `none` and `one`. Choosing `none` also sets `many` to false, although
	// no trip has that many stops yet.
	const nonstop = chooseStops(sheet, 'none');
	expect(selectedStops(nonstop)).toBe('none');
	expect(sheetFilters(nonstop)).toEqual({ stops: { none: true, one: false, many: false } });
	expect(sheetFilters(refreshSheet(nonstop, trips))).toEqual(sheetFilters(nonstop));
	// `one` is the highest offered option, so `many` becomes true as well and no filter remains.
	expect(sheetFilters(chooseStops(nonstop, 'one'))).toBeUndefined();
	expect(selectedStops(resetSheet(nonstop))).toBe('one');
	// These trips offer `one` and `many`, both excluded by the nonstop filter, so no offered
	// option is selected.
	const elsewhere = openSheet(sampleTrips([oneStop, twoStops]), sheetFilters(nonstop));
	expect(selectedStops(elsewhere)).toBeUndefined();
});

test('a limit on the longest flight keeps trips with a short connecting flight', () => {
	const trips = sampleTrips([american, oneStop, delta]);
	// The longest flights are 5 h, 4 h and 8 h, so 6 h drops only Delta. The 1 h flight of
	// `oneStop` passes because sheetFilters sets the lower end to 0.
	const sheet = chooseDuration(openSheet(trips), 'flightDuration', { upper: 6 * 3600 });
	expect(applyFilters(trips, sheetFilters(sheet))).toHaveLength(2);
	// The filter carries a lower end of 0, and loading it puts the slider's start back at 4 h.
	const reopened = openSheet(trips, sheetFilters(sheet));
	expect(reopened.flightDuration.departing).toEqual({
		lower: 4 * 3600,
		upper: 6 * 3600,
		active: true,
	});
	expect(sheetFilters(reopened)).toEqual(sheetFilters(sheet));
});

test('ranges are limited to those of new trips', () => {
	const wide = openSheet(
		sampleTrips([flight('AA1', 'JFK', 'LAX', 1), flight('AA1', 'JFK', 'LAX', 12)]),
	);
	const bound = chooseDuration(wide, 'flightDuration', { upper: 10 * 3600 });
	// The span shrinks from 1–12 h to 2–8 h, so the upper end of 10 h becomes 8 h. The bound stays
	// active even though it now covers the whole span.
	const narrower = refreshSheet(bound, sampleTrips([flight('AA1', 'JFK', 'LAX', 2), delta]));
	expect(narrower.flightDuration.departing).toEqual({
		lower: 2 * 3600,
		upper: 8 * 3600,
		active: true,
	});
});

test('a reset keeps only the times of the other direction', () => {
	const trips = sampleTrips([american, delta, oneStop]);
	const late = { lower: 600, upper: 1439 };
	const filters = {
		sort: 'duration' as const,
		airlines: { AA: true, DL: false },
		departingTakeOff: late,
		returningTakeOff: late,
		layoverDuration: { departing: { lower: 60, upper: 3600, active: true } },
	};
	const sheet = openSheet(trips, filters);
	// Loading doesn't clamp the layover bound, so 60 to 3600 comes back exactly as given.
	expect(sheetFilters(sheet)).toEqual(filters);
	// Departures are listed, so the reset clears `departingTakeOff` and leaves `returningTakeOff`
	// alone.
	expect(sheetFilters(resetSheet(sheet))).toEqual({ returningTakeOff: late });
	expect(sheetFilters(loadSheet(resetSheet(sheet), { airlines: { DL: false } }))).toMatchObject({
		airlines: { AA: true, DL: false },
	});
	// A range with the values of a whole day counts as no filter, even though it is another object
	// than WHOLE_DAY.
	const edited = chooseSort(
		chooseTimes(resetSheet(sheet), 'returningTakeOff', { lower: 0, upper: 1439 }),
		'value',
	);
	expect(sheetFilters(edited)).toEqual({ sort: 'value' });
});
