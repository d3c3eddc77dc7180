import type { InitialState } from '@react-navigation/native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { linkingConfig } from './linkingConfig';
import { splitAddress } from './ownLinks';

/** The screens that a link's path asks for, the tabs always beneath them. */
export function getStateFromPath(path: string): InitialState | undefined {
	const { path: place, ...extras } = splitAddress(path);
	const segments = place.split('/').filter(Boolean);
	try {
		const decoded = segments.map(decodeURIComponent);
		for (const open of linkingConfig) {
			const target = open(decoded, extras);
			if (target) return { routes: target.name === 'Tab' ? [target] : [{ name: 'Tab' }, target] };
		}
	} catch (error) {
		// What follows the first part may be a booking's token or an address.
		AnalyticsHelper.handleError(
			'getLinking/getStateFromPath',
			new Error(`${error} in ${segments[0]}`),
		);
	}
	return undefined;
}
