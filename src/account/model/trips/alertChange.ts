import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';

type Alerts = readonly FlightSearchAlert[];

export type AlertChange = { type: 'enable' | 'disable' | 'delete'; id: number };

/** The alerts after the change. */
export function withAlertChange(alerts: Alerts, { type, id }: AlertChange): Alerts {
	if (type === 'delete') return alerts.filter((alert) => alert.id !== id);
	const enabled = type === 'enable';
	return alerts.map((alert) => (alert.id === id ? { ...alert, enabled } : alert));
}

/** Reverts the change to one alert and restores its position. The others stay as they are now. */
export const withoutAlertChange = (now: Alerts, { id }: AlertChange, before: Alerts): Alerts =>
	before.flatMap((former) =>
		former.id === id ? former : (now.find((alert) => alert.id === former.id) ?? []),
	);
