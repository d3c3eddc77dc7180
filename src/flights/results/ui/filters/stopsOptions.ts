/*
 * Lists the choices for the number of stops, each with its label and test ID, from fewest to most.
 */
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';

const { stopNone, stopOne, stopMany } = LocalizedStrings.filters;
const { none, one, many } = TestIDGenerator.FlightFilters.stops;

export const stopsOptions = [
	{ key: 'none', value: stopNone, testID: none },
	{ key: 'one', value: stopOne, testID: one },
	{ key: 'many', value: stopMany, testID: many },
] as const;
