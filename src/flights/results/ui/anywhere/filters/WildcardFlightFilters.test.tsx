/*
 * Checks the filters sheet from the outside: what it reports, and when. The airline list comes
 * from a mocked cache, and the callback is a mock, so the sheet's own draft can be told apart from
 * the filters it has applied.
 */
import { WithCache } from '@test/renderScreen';
import { fireEvent, render, screen } from '@testing-library/react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import { AirlinesCache } from '@/flights/results/data/anywhere/airlines';
import type { AirlineName } from '@/flights/results/model/anywhere/airlines';
import { WildcardFlightFilters } from './WildcardFlightFilters';

const american = { id: 'AA', name: 'American' };
const delta = { id: 'DL', name: 'Delta' };
const saved = { airlines: { AA: true, DL: false } };

/**
 * The mock must be in place before rendering, when the sheet asks for the airlines. It answers
 * asynchronously, even with an empty list.
 */
function show(filters: FlightFilterSet, airlines: AirlineName[], isRoundTrip = false) {
	jest.spyOn(AirlinesCache, 'get').mockResolvedValue(airlines);
	const onChange = jest.fn();
	render(
		<SafeAreaProvider initialMetrics={initialWindowMetrics}>
			<WildcardFlightFilters
				filters={filters}
				isRoundTrip={isRoundTrip}
				maxPrice={350}
				onChange={onChange}
			/>
		</SafeAreaProvider>,
		{ wrapper: WithCache },
	);
	return onChange;
}
const tap = (text: string) => fireEvent.click(screen.getByText(text));

test('airlines are added by typing and removed by their chip', async () => {
	const onChange = show(saved, [american, delta]);
	// Waits for the chip, which needs the loaded airlines.
	fireEvent.click(await screen.findByTestId('FlightFilters.airlinesAutocomplete.chip.AA'));
	const field = screen.getByTestId('FlightFilters.airlinesAutocomplete.input');
	fireEvent.change(field, { target: { value: 'delt' } });
	tap('Delta (DL)');
	// Both edits are still in the sheet's draft at this point.
	expect(onChange).not.toHaveBeenCalled();
	tap('Done');
	expect(onChange).toHaveBeenCalledWith({ airlines: { AA: false, DL: true } });
});

test('selected airlines are kept when the sheet closes before their names load', () => {
	const onChange = show(saved, []);
	tap('Done');
	// AA stays true and DL false, although there is no list to match them with.
	expect(onChange).toHaveBeenCalledWith(saved);
});

test('resetting all filters applies without "Done"', () => {
	const onChange = show({ stops: { none: true, one: false, many: false } }, [], true);
	expect(screen.getByText('Return Landing')).toBeTruthy();
	// Several elements may say "Reset"; the fallback satisfies the type of an indexed access.
	fireEvent.click(screen.getAllByText('Reset')[0] ?? document.body);
	expect(onChange).toHaveBeenCalledWith(undefined);
	expect(screen.queryByText('Reset')).toBeNull();
	// With the stops filter gone, the widest choice is selected again.
	expect(screen.getByTestId('FlightFilters.stops.many_selected')).toBeTruthy();
});
