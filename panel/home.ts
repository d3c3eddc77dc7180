/*
 * Switches the home tab between its usual and all sections, and moves the clock of the yearly
 * promotion. Sections go through the device's remote values, the clock through localStorage, which
 * the panel shares with the app because the frame has the same origin. Both need a restart to take
 * effect from the start.
 */
import type { Device } from '@/platform/browser/deviceWindow';
import { demoRemoteConfig } from '@/platform/services/demoRemoteConfig';
import { choice, group } from './fields';
import type { Phone } from './Phone';

const allSections = [
	'stories',
	'banner_large',
	'banner_news',
	'flight_deals',
	'banner_small',
	'hotel_deals',
	'tracked_searches',
	'banner_medium',
	'tarvguesser',
	'recent_searches',
	'shortcuts',
	'banner_guarantee',
	'tiktok',
];

/**
 * Sections without an entry get undefined as props, which JSON.stringify leaves out.
 */
const settings: Record<string, object> = {
	flight_deals: { queryParams: { limit: '10' } },
	hotel_deals: { queryParams: { limit: 5 } },
	tracked_searches: { maxGroupedRows: 2 },
	recent_searches: { maxItems: 3 },
};

const usual = JSON.stringify(demoRemoteConfig.dashboard);
/**
 * Also serves to recognize the choice later: home compares the stored text with this one, so both
 * must be written in the same way.
 */
const all = JSON.stringify(allSections.map((name) => ({ name, props: settings[name] })));

const clock = 'async:travel_tuesday_test_offset';
const lastOffer = 'async:TRAVEL_TUESDAY_OVERLAY_LAST_SHOWN';

/** Days between the yearly promotion's start, a Tuesday, and the middle of each phase. */
const phases = { countdown: -3, active: 2, 'last chance': 5.5 };

function beginning() {
	const year = new Date().getFullYear();
	// The Tuesday after the fourth Thursday of November, which falls on day 27 to 33. The first of
	// November 2024 is a Friday, 5, so (11 - 5) % 7 = 6 and the day is 33, which Date turns into
	// December 3.
	return new Date(year, 10, 27 + ((11 - new Date(year, 10, 1).getDay()) % 7)).getTime();
}

function currentPhase() {
	// The clock is stored as milliseconds to add to the present time. A missing entry becomes 0
	// and counts as no shift.
	const offset = Number(localStorage.getItem(clock));
	if (!offset) return 'as today';
	const days = (Date.now() + offset - beginning()) / 86_400_000;
	return days < 0 ? 'countdown' : days < 5 ? 'active' : 'last chance';
}

/** Changes only the promotion's clock, and resets its offer. */
function enterPhase(phase: ReturnType<typeof currentPhase>) {
	// Removed for every phase, "as today" included, so that the offer counts as not yet shown.
	localStorage.removeItem(lastOffer);
	if (phase === 'as today') return localStorage.removeItem(clock);
	// For "active" the shifted time is two days after the beginning. currentPhase then finds about
	// 2 days, which lies between 0 and 5, and shows the same choice again.
	const time = beginning() + phases[phase] * 86_400_000;
	localStorage.setItem(clock, String(Math.round(time - Date.now())));
}

/** Parts of the home tab that depend on remote settings or the date. */
export function home({ settings: device }: Device, phone: Phone) {
	const remoteValues = device.get('remoteValues');
	const isAll = remoteValues.dashboard === all;
	return group(
		'Home tab',
		choice('Sections', ['usual', 'all'], isAll ? 'all' : 'usual', (chosen) => {
			const dashboard = chosen === 'all' ? all : usual;
			device.set({ remoteValues: { ...remoteValues, dashboard } });
			phone.restart();
		}),
		choice(
			'Travel Tuesday',
			['as today', 'countdown', 'active', 'last chance'],
			currentPhase(),
			(phase) => {
				enterPhase(phase);
				phone.restart();
			},
		),
	);
}
