import type { SectionSettings } from '../dashboard/SectionSettings';
import type { FlightDealsRequest } from './FlightDeal';

/**
 * The request for the home tab's deals: the origin and the remote settings, where the count has
 * another name.
 */
export function dealsRequestOf(
	from: string | undefined,
	{ limit, ...others }: SectionSettings['queryParams'] = {},
): FlightDealsRequest {
	const count = typeof limit === 'string' || typeof limit === 'number' ? limit : undefined;
	return { ...(from && { from }), ...others, ...(count !== undefined && { count }) };
}
