/*
 * Checks the date of the promotion, its states at their exact limits, the settings from the
 * backend and the daily overlay. The times have no zone and are read as local time, just as the
 * schedule builds its dates, so the results don't depend on the machine's time zone.
 */
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import {
	getTravelTuesdayPromoState,
	markOverlayShownToday,
	shouldShowOverlayToday,
	shouldShowTravelTuesdayPromo,
	travelTuesdayOf,
} from './travelTuesdaySchedule';

// The schedule takes the year from the clock, not from the time passed in, so the clock has to
// stand in 2025 for the dates below.
beforeEach(() => jest.useFakeTimers({ now: new Date('2025-06-01T12:00:00') }));
// Calling the setters without a value clears what a test stored, so the next one starts from the
// default dates.
afterEach(() => {
	LocalDataStorage.setTravelTuesdayStart();
	LocalDataStorage.setTravelTuesdayEnd();
	LocalDataStorage.setTravelTuesdayPromoEnabled();
});

const stateAt = (time: string) => getTravelTuesdayPromoState(Date.parse(time));

// For 2025, 1 November is a Saturday: (11 - 6) % 7 = 5 days later is Thursday the 6th, three weeks
// on the 27th, and five days on 2 December.
test.each(['2024-12-03', '2025-12-02', '2026-12-01', '2027-11-30'])('%s is the day', (day) => {
	expect(travelTuesdayOf(Number(day.slice(0, 4))).format('YYYY-MM-DD')).toBe(day);
});

// Without dates from the backend, the countdown starts six days before the Tuesday and the end is
// the last millisecond of the fifth day after it. The last chance covers the final 24 hours, both
// limits included.
test.each([
	['2025-11-25T23:59:59.999', 'inactive'],
	['2025-11-26T00:00:00', 'countdown'],
	['2025-12-01T23:59:59', 'countdown'],
	['2025-12-02T00:00:00', 'active'],
	['2025-12-06T23:59:59.998', 'active'],
	['2025-12-06T23:59:59.999', 'last_chance'],
	['2025-12-07T23:59:59.999', 'last_chance'],
	['2025-12-08T00:00:00', 'inactive'],
])('at %s the promotion is %s', (time, state) => {
	expect(stateAt(time)).toBe(state);
});

test('the backend can move the start and the end, but not the day itself', () => {
	LocalDataStorage.setTravelTuesdayStart('2025-11-20');
	LocalDataStorage.setTravelTuesdayEnd('2025-12-02');
	// Six days before the stored start of 20 November.
	expect(stateAt('2025-11-14T00:00:00')).toBe('countdown');
	expect(stateAt('2025-12-01T23:59:59')).toBe('countdown');
	// With the end on the Tuesday itself, the last 24 hours begin just before midnight, so the
	// state skips 'active'.
	expect(stateAt('2025-12-02T00:00:00')).toBe('last_chance');
	expect(stateAt('2025-12-03T00:00:00')).toBe('inactive');

	// A text that isn't a date is ignored, and the start falls back to the Tuesday.
	LocalDataStorage.setTravelTuesdayStart('soon');
	expect(stateAt('2025-11-26T00:00:00')).toBe('countdown');
});

test('the backend can switch it off', () => {
	const time = Date.parse('2025-12-02T10:00:00');
	expect(shouldShowTravelTuesdayPromo(time)).toBe(true);
	// A stored `false` wins over the value from Config, which counts only when nothing is stored.
	LocalDataStorage.setTravelTuesdayPromoEnabled(false);
	expect(shouldShowTravelTuesdayPromo(time)).toBe(false);
});

test('the offer opens automatically once a day while it lasts', () => {
	jest.setSystemTime(new Date('2025-12-06T23:59:00'));
	expect(shouldShowOverlayToday()).toBe(true);
	markOverlayShownToday();
	expect(shouldShowOverlayToday()).toBe(false);
	jest.setSystemTime(new Date('2025-12-07T00:00:00'));
	expect(shouldShowOverlayToday()).toBe(true);
	// The overlay was last marked on the 6th, so here it is the end of the promotion that keeps it
	// closed.
	jest.setSystemTime(new Date('2025-12-08T00:00:00'));
	expect(shouldShowOverlayToday()).toBe(false);
});
