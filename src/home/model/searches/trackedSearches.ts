import { CityImageURL } from '@/core/links/CityImageURL';
import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';

/** The tracked searches of one route. */
export interface TrackedSearchGroup {
	/** Both airport codes: a city may have several airports. */
	route: string;
	/** City names, as `to`. */
	from: string;
	to: string;
	/** URL of the destination's picture. */
	url: string;
	data: readonly FlightSearchAlert[];
}

interface Limits {
	/** The maximum number of groups, and of searches in each; unlimited by default. */
	maxItems?: number;
	maxGroupedRows?: number;
}

/** One group for each route, in the order of the alerts. Alerts for past dates are left out. */
export function groupAlerts(
	alerts: readonly FlightSearchAlert[],
	today: string,
	{ maxItems, maxGroupedRows }: Limits,
): TrackedSearchGroup[] {
	const routes = new Map<string, FlightSearchAlert[]>();
	for (const alert of alerts) {
		if (alert.depart_date < today) continue;
		const route = alert.src + alert.dst;
		routes.set(route, [...(routes.get(route) ?? []), alert]);
	}
	return [...routes.values()]
		.flatMap((ofRoute) => groupOf(ofRoute, maxGroupedRows) ?? [])
		.slice(0, maxItems);
}

function groupOf(alerts: FlightSearchAlert[], maxRows?: number): TrackedSearchGroup | undefined {
	const [first] = alerts;
	if (!first?.src_city || !first.dst_city) return undefined;
	const { src, dst, src_city, dst_city, image } = first;
	return {
		route: src + dst,
		from: src_city,
		to: dst_city,
		url: image || CityImageURL(dst, 640),
		data: alerts.slice(0, maxRows),
	};
}
