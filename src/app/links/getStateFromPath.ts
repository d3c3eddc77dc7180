import type { InitialState } from '@react-navigation/native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { linkingConfig } from './linkingConfig';
import { splitAddress } from './ownLinks';

/** The screens for a link's path, always above the tabs. */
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
		// Report only the first part: the rest may contain a booking token or an address.
		AnalyticsHelper.handleError(
			'getLinking/getStateFromPath',
			new Error(`${error} in ${segments[0]}`),
		);
	}
	return undefined;
}
