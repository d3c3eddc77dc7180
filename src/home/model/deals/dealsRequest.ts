import type { SectionSettings } from '../dashboard/SectionSettings';
import type { FlightDealsRequest } from './FlightDeal';

/** What the home tab asks for: the origin, and whatever is set from afar, where the count has another name. */
export function dealsRequestOf(
	from: string | undefined,
	{ limit, ...others }: SectionSettings['queryParams'] = {},
): FlightDealsRequest {
	const count = typeof limit === 'string' || typeof limit === 'number' ? limit : undefined;
	return { ...(from && { from }), ...others, ...(count !== undefined && { count }) };
}
