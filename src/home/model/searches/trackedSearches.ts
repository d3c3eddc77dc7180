import { CityImageURL } from '@/core/links/CityImageURL';
import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';

/** The tracked searches of one route. */
export interface TrackedSearchGroup {
	/** Both codes: a city may have several airports. */
	route: string;
	/** Cities. */
	from: string;
	to: string;
	/** Of its picture. */
	url: string;
	data: readonly FlightSearchAlert[];
}

interface Limits {
	/** Of the groups, and of the searches in one; all unless given. */
	maxItems?: number;
	maxGroupedRows?: number;
}

/** One card for each route, in the order in which the alerts come. What can't be flown any more is left out. */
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
