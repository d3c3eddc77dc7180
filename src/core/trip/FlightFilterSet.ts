/** Options by code: true for those kept. */
export type Choices<Key extends string = string> = Partial<Record<Key, boolean>>;

/** Both ends count. */
export type FilterRange = { lower: number; upper: number };

/** Seconds; `active` once the user has narrowed it. */
export type DurationBound = FilterRange & { active: boolean };

export type DurationBounds = { departing?: DurationBound; returning?: DurationBound };

/**
 * The chosen flight filters, kept in alerts, recent searches and links. An absent key restricts
 * nothing; choices hold every option that was offered, true for those kept.
 */
export type FlightFilterSet = {
	sort?: 'cost' | 'duration' | 'value';
	types?: Choices<'hiddenCity' | 'vi' | 'standard'>;
	stops?: Choices<'none' | 'one' | 'many'>;
	airlines?: Choices;
	cities?: Choices;
	/** Minutes after local midnight, as the next three. */
	departingTakeOff?: FilterRange;
	departingLanding?: FilterRange;
	returningTakeOff?: FilterRange;
	returningLanding?: FilterRange;
	flightDuration?: DurationBounds;
	layoverDuration?: DurationBounds;
	/** Whole US dollars, for the search without a destination. */
	price?: number;
	srcAirports?: Choices;
	dstAirports?: Choices;
};

/**
 * Filters from outside: links and alerts may carry anything. What isn't a filter of its kind
 * counts as absent; undefined when nothing remains.
 */
export function readFilterSet(value: unknown): FlightFilterSet | undefined {
	if (!isRecord(value)) return undefined;
	const filters: FlightFilterSet = {};
	for (const [key, member] of Object.entries(value)) {
		switch (key) {
			case 'sort':
				if (member === 'cost' || member === 'duration' || member === 'value') filters.sort = member;
				break;
			case 'price':
				if (typeof member === 'number') filters.price = member;
				break;
			case 'types':
			case 'stops':
			case 'airlines':
			case 'cities':
			case 'srcAirports':
			case 'dstAirports':
				if (isRecord(member)) filters[key] = choicesOf(member);
				break;
			case 'departingTakeOff':
			case 'departingLanding':
			case 'returningTakeOff':
			case 'returningLanding':
				if (isRange(member)) filters[key] = member;
				break;
			case 'flightDuration':
			case 'layoverDuration':
				if (isRecord(member)) Object.assign(filters, boundsOf(key, member));
				break;
		}
	}
	return Object.keys(filters).length > 0 ? filters : undefined;
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
	typeof value === 'object' && value !== null && !Array.isArray(value);

const isRange = (value: unknown): value is FilterRange =>
	isRecord(value) && typeof value.lower === 'number' && typeof value.upper === 'number';

const choicesOf = (record: Record<string, unknown>) =>
	Object.fromEntries(Object.entries(record).map(([code, chosen]) => [code, chosen === true]));

function boundsOf(key: 'flightDuration' | 'layoverDuration', record: Record<string, unknown>) {
	const bounds: DurationBounds = {};
	for (const direction of ['departing', 'returning'] as const) {
		const bound = record[direction];
		if (isRange(bound)) {
			bounds[direction] = { ...bound, active: 'active' in bound && bound.active === true };
		}
	}
	return Object.keys(bounds).length > 0 && { [key]: bounds };
}
