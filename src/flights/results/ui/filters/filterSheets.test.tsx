/*
 * Tests the filter sheets and the chip bar against a real `FlightResults` whose trips are put
 * straight into its store, so no search runs. The tests tap labels as a user would, then compare
 * the filters in the store or the headings and chips on screen. Several change the store while a
 * sheet is open, as a running search does, and check that the user's choices survive.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactElement } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Router } from '@/core/backend/Router';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import { type SampleFlight, sampleTrips } from '@/core/trip/sampleReply.fixture';
import { FlightResults } from '../../data/FlightResults';
import { searchOf } from '../../model/searchOf';
import { Filters, SingleFilter } from './Filters';
import { FlightFiltersDisplay } from './FlightFiltersDisplay';

// Changed filters send a passive price alert.
beforeEach(() => jest.spyOn(Router, 'requestJSON').mockResolvedValue({ success: true }));

const place = (code: string) => ({ title: code, subtitle: '', image: null, code, _slug: code });
/**
 * Both ends use the same offset, so durations are plain differences of the hours. Only the
 * departure is padded, so `lands` needs two digits.
 */
const hop = (code: string, from: string, leaves: number, to: string, lands: number) =>
	`${code} ${from} 2030-01-10T${String(leaves).padStart(2, '0')}:00:00-05:00 ${to} 2030-01-10T${lands}:00:00-05:00`;

/**
 * The trips differ on purpose: 5, 8 and 9 hours long, with layovers of none, 1 and 2 hours, from
 * JFK or EWR and through DEN or ORD. Each difference gives one filter a choice. They all land at
 * LAX, so the arrival airport has none.
 */
const nonstop = { segments: [hop('AA1', 'JFK', 8, 'LAX', 13)] };
const viaDenver = { segments: [hop('DL1', 'JFK', 8, 'DEN', 12), hop('DL2', 'DEN', 13, 'LAX', 16)] };
const viaChicago = {
	segments: [hop('UA1', 'EWR', 8, 'ORD', 10), hop('UA2', 'ORD', 12, 'LAX', 17)],
};
/**
 * The same flights with a count of 1: the trip ends at DEN, and LAX is the unflown destination.
 */
const hiddenCity = { ...viaDenver, count: 1 };

/**
 * Filters passed here are those already applied when a sheet opens.
 */
function resultsOf(flights: SampleFlight[], filters?: FlightFilterSet) {
	const route = {
		srcSuggestion: place('NYC'),
		dstSuggestion: place('LAX'),
		departureDate: '2030-01-10',
	};
	const results = new FlightResults(searchOf(route), filters);
	results.store.setState({ departures: sampleTrips(flights) });
	return results;
}

/**
 * The provider gives the sheet a context for safe-area insets, which a test has no device to
 * supply.
 */
const show = (sheet: ReactElement) =>
	render(<SafeAreaProvider initialMetrics={initialWindowMetrics}>{sheet}</SafeAreaProvider>);
/**
 * In the order of the screen, with the panel's own title first.
 */
const sections = () => screen.getAllByRole('heading').map((header) => header.textContent);
/**
 * `getByText` throws unless exactly one element matches, so a tap also proves that the label is
 * shown once.
 */
const tap = (text: string) => fireEvent.click(screen.getByText(text));

test('"Nonstop" hides the layover filters, and "Done" applies the choice', () => {
	const results = resultsOf([nonstop, viaDenver, viaChicago]);
	show(<Filters results={results} />);
	const all = [
		'Filters',
		'Sort',
		'Stops',
		'Take Off',
		'Landing',
		'Flight Duration',
		'Layover Duration',
		'Airlines',
		'Departure Airport',
		'Layover Cities',
	];
	expect(sections()).toEqual(all);
	// A nonstop trip has no layover, so both layover sections must go. They return as soon as one
	// stop is allowed again.
	tap('Nonstop');
	expect(sections()).toEqual(all.filter((title) => !title.startsWith('Layover')));
	tap('Up to 1 stop');
	expect(sections()).toEqual(all);
	tap('Nonstop');
	// The sheet has been edited three times by now, but the results must not change before "Done".
	expect(results.state.filters).toBeUndefined();
	tap('Done');
	// Stops are stored as a flag for each number, and those not chosen are kept as false.
	expect(results.state.filters).toEqual({ stops: { none: true, one: false, many: false } });
});

test('a reset keeps the sorting and the open sheet, and updates the results a moment later', () => {
	jest.useFakeTimers();
	// The airlines differ from the default, which is what makes the sheet offer a reset.
	const results = resultsOf([nonstop, viaDenver], {
		sort: 'duration',
		airlines: { AA: true, DL: false },
	});
	show(<Filters results={results} />);
	// More than one element may say "Reset", and the first is used. `getAllByText` throws when it
	// finds none, so the fallback just satisfies the type of an index access.
	fireEvent.click(screen.getAllByText('Reset')[0] ?? document.body);
	// Checked before the timer runs: the sheet itself resets at once.
	expect(screen.getByTestId('FlightFilters.sort.duration_selected')).toBeTruthy();
	expect(screen.queryByText('Reset filters')).toBeNull();
	// Matches the delay after which `Filters` resets the results.
	act(() => jest.advanceTimersByTime(100));
	expect(results.state.filters).toEqual({ sort: 'duration' });
});

test('new airlines appear in the open sheet, and the choice stays', () => {
	// Both airlines are deselected at first. Clearing the filters before any edit brings the sheet
	// back to the defaults, so the tap on DL then deselects it.
	const results = resultsOf([nonstop, viaDenver], { airlines: { AA: false, DL: false } });
	show(<SingleFilter filter="airlines" results={results} />);
	// As when the last trips have come, and the choice would hide all of them.
	act(() => results.store.setState({ filters: undefined }));
	tap('DL Airlines');
	// The sheet has been edited by now, so the new trips are merged into it: UA is added as
	// selected, and DL stays deselected.
	act(() => results.store.setState({ departures: sampleTrips([nonstop, viaDenver, viaChicago]) }));
	expect(screen.getByText('UA Airlines')).toBeTruthy();
	tap('Done');
	expect(results.state.filters).toEqual({ airlines: { AA: true, DL: false, UA: true } });
});

test('hidden cities can be deselected, ordinary trips can’t', () => {
	LocalDataStorage.setConfigOverrides({ isSelfTransferLayoverUiEnabled: false });
	const results = resultsOf([nonstop, hiddenCity]);
	show(<SingleFilter filter="types" results={results} />);
	// Only the hidden city has a checkbox. Ordinary trips are there too but get none.
	expect(screen.getAllByRole('checkbox')).toHaveLength(1);
	tap('Tarvolining');
	tap('Done');
	// The types without a checkbox are still written, as true.
	expect(results.state.filters?.types).toEqual({ hiddenCity: false, vi: true, standard: true });
});

test('the bar shows filters with a choice, and all of them while trips load', () => {
	// The range belongs to the returns, so it must not mark the duration chip while departures are
	// shown.
	const results = resultsOf([nonstop, viaDenver], {
		sort: 'duration',
		flightDuration: { returning: { lower: 0, upper: 9, active: true } },
	});
	results.store.setState({ activity: 'loading' });
	show(<FlightFiltersDisplay results={results} />);
	// While loading the bar has 15 buttons, against the 8 expected once the trips count.
	expect(screen.getAllByRole('button')).toHaveLength(15);
	act(() => results.store.setState({ activity: undefined }));
	const chips = () => screen.getAllByRole('button').map(({ dataset }) => dataset.testid);
	const always = [
		'filter-all-unselected',
		'filter-sort-unselected',
		'filter-departingTakeOff-unselected',
		'filter-departingLanding-unselected',
	];
	// Both sides are sorted, so this comparison says nothing about the order of the chips. The one
	// with `always` below does.
	expect(chips().toSorted()).toEqual(
		[
			...always,
			'filter-stops-unselected',
			'filter-flightDuration-unselected',
			'filter-layoverDuration-unselected',
			'filter-airlines-unselected',
		].sort(),
	);
	expect(screen.getByText('Sort: Duration')).toBeTruthy();
	// With a single trip the stops, durations and airlines offer no choice, and their chips go.
	act(() => results.store.setState({ departures: sampleTrips([nonstop]) }));
	expect(chips()).toEqual(always);
	// One airline alone is no choice, but a filter that is set keeps its chip, so the user can
	// still undo it.
	act(() => results.store.setState({ filters: { airlines: { AA: false, DL: true } } }));
	expect(chips()).toContain('filter-airlines-selected');
});
