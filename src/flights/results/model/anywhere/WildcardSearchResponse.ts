import type { NameMap } from '@/core/trip/FlightSearchResponse';

/** The cheapest trip to each of many cities. */
export interface WildcardSearchResponse {
	trips?: WildcardTrip[] | Record<string, WildcardTrip>;
	cities?: Record<string, { name: string; airports?: string[] }>;
	/** Only where the request asked for them. */
	airlines?: NameMap;
}

export interface WildcardTrip {
	/** The destination's city or airport code, by which everything else knows it. */
	city: string;
	/** US cents. */
	cost: number;
	hidden_city: boolean;
	/** US cents: what the trip costs elsewhere. */
	regular_cost?: number;
}
