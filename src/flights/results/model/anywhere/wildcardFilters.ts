import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { filterTitles } from '../filters/filterTitles';

const departingTimes = ['departingTakeOff', 'departingLanding'] as const;
const returningTimes = ['returningTakeOff', 'returningLanding'] as const;

const timesOf = (isRoundTrip: boolean) =>
	isRoundTrip ? [...departingTimes, ...returningTimes] : departingTimes;

/** What destinations can be filtered by, as the bar above them has it. */
export const wildcardFilters = (isRoundTrip: boolean) =>
	['price', 'types', 'stops', ...timesOf(isRoundTrip), 'airlines'] as const;

/** On the sheet the long rows of times come last. */
export const wildcardSections = (isRoundTrip: boolean) =>
	['price', 'types', 'stops', 'airlines', ...timesOf(isRoundTrip)] as const;

export type WildcardFilterKey = ReturnType<typeof wildcardFilters>[number];

const texts = LocalizedStrings.filters;

const roundTripTitles = {
	...filterTitles,
	departingTakeOff: texts.headerDepartureTakeOff,
	departingLanding: texts.headerDepartureLanding,
	returningTakeOff: texts.headerReturnTakeOff,
	returningLanding: texts.headerReturnLanding,
};

/** Both ways stand side by side: their times need longer names. */
export const wildcardFilterTitles = (isRoundTrip: boolean) =>
	isRoundTrip ? roundTripTitles : filterTitles;

/** What the bar above the destinations says of each filter. */
export function wildcardChips(isRoundTrip: boolean, filters: FlightFilterSet = {}) {
	const titles = wildcardFilterTitles(isRoundTrip);
	return wildcardFilters(isRoundTrip).map((key) => ({
		key,
		text: titles[key],
		isSelected: filters[key] !== undefined,
	}));
}
