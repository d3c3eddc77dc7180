import type { Passengers } from '@/core/passengers/Passengers';

/** Asks for the prices of the days around these dates. */
export type FlexRequestParams = {
	/** The code of an airport, the slug of any other place. */
	from: string;
	to: string;
	depart: string;
	return?: string;
} & Partial<ReturnType<typeof Passengers.queryParams>>;
