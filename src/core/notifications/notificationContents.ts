/*
 * Reads push payloads: who sent a message, which link a tap opens and which flight search a price
 * alert is about. The sender is settled first, since it decides the key under which the link is
 * looked up. The analytics event reuses both answers, so it agrees with what a tap does.
 */
import { addEvent } from '@/core/analytics/events';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { buildFlightURL } from '@/core/links/buildFlightURL';
import type { FareClass } from '@/core/passengers/FareClass';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import type { PushMessage } from '@/platform/contracts/Notifications';

/** Whether the marketing service sent the message, not the backend. */
export function isBrazeNotification({ data = {} }: PushMessage): boolean {
	// `Object()` turns a missing or null `ab` into an empty object, so that reading `c` can't
	// throw.
	const mark = DeviceProfile.isAndroid ? data.a : Object(data.ab).c;
	return mark !== undefined && mark !== null;
}

/** The link that a tap on the notification opens, if any. */
export function deepLinkFromNotification(message: PushMessage): string | undefined {
	const brazeKey = DeviceProfile.isAndroid ? 'uri' : 'ab_uri';
	const link = message.data?.[isBrazeNotification(message) ? brazeKey : 'link'];
	return typeof link === 'string' && link ? link : undefined;
}

/** The search in the payload of a price alert. */
type TrackedSearch = {
	query?: {
		src_airport?: { value?: string };
		dst_airport?: { value?: string };
		depart_date?: string;
		return_date?: string;
		fare_class?: FareClass;
	} | null;
	filters?: FlightFilterSet;
};

/** The link to the flight search of a price alert; undefined for other messages. */
export function trackedSearchLink({ data = {} }: PushMessage): string | undefined {
	// The search is parsed only for alerts; for other types this is false and the function ends
	// below.
	const search = data.type === 'alert' && readSearch(data.search);
	if (!search) return undefined;
	const { query, filters } = search;
	const link = {
		fromAirport: query?.src_airport?.value,
		toAirport: query?.dst_airport?.value,
		fromDate: query?.depart_date,
		toDate: query?.return_date,
		fareClass: query?.fare_class,
		filters,
	};
	// Return date, class and filters may be missing, but both airports and the departure date are
	// required.
	return link.fromAirport && link.toAirport && link.fromDate ? buildFlightURL(link) : undefined;
}

function readSearch(text: unknown): TrackedSearch | undefined {
	try {
		// A missing search becomes the text "undefined", which fails to parse and ends in the
		// catch. The text "null" parses to null, which `??` turns into undefined.
		return JSON.parse(String(text)) ?? undefined;
	} catch {
		return undefined;
	}
}

export function addNotificationAnalytics(
	message: PushMessage,
	action: 'tap' | 'receive',
	appState?: 'foreground' | 'background',
): void {
	addEvent(action === 'receive' ? 'notification_received' : 'notification_tapped', undefined, {
		notification_type: isBrazeNotification(message) ? 'braze' : 'firebase',
		has_deeplink: deepLinkFromNotification(message) !== undefined,
		...(appState && { app_state: appState }),
	});
}
