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
