/** Filter options by code: true if selected. */
export type Choices<Key extends string = string> = Partial<Record<Key, boolean>>;

/**
 * Whether an option that isn't among the choices yet is selected: yes, unless the traveller wants only
 * one of them. Of two options, the other one may just have been deselected.
 */
export function selectsNewOptions(choices: Choices = {}): boolean {
	const values = Object.values(choices);
	return values.length < 3 || values.filter(Boolean).length !== 1;
}

/** Both ends are included. */
export type FilterRange = { lower: number; upper: number };

/** In seconds. `active` once the user has changed it. */
export type DurationBound = FilterRange & { active: boolean };

export type DurationBounds = { departing?: DurationBound; returning?: DurationBound };

/**
 * The chosen flight filters, stored in alerts, recent searches and links. An absent key means no
 * filter. `Choices` contain every option that was offered.
 */
export type FlightFilterSet = {
	sort?: 'cost' | 'duration' | 'value';
	types?: Choices<'hiddenCity' | 'vi' | 'standard'>;
	stops?: Choices<'none' | 'one' | 'many'>;
	airlines?: Choices;
	cities?: Choices;
	/** Minutes after local midnight, like the next three. */
	departingTakeOff?: FilterRange;
	departingLanding?: FilterRange;
	returningTakeOff?: FilterRange;
	returningLanding?: FilterRange;
	flightDuration?: DurationBounds;
	layoverDuration?: DurationBounds;
	/** Whole US dollars, for searches to anywhere. */
	price?: number;
	srcAirports?: Choices;
	dstAirports?: Choices;
};

/**
 * Reads filters from links and alerts, which may contain anything. Invalid filters are left out;
 * undefined when none remain.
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
