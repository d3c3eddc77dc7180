import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { avoidGMS } from '@/core/device/avoidGMS';
import { dynamicLinks } from '@/platform/dynamicLinks';
import { links } from '@/platform/links';
import { getLaunchLink } from './ownLinks';

/** Each is asked only when those before it know nothing. */
const sources: (() => Promise<unknown>)[] = [
	async () => (avoidGMS() ? null : dynamicLinks.getInitialUrl()),
	links.getInitialUrl,
	async () => (await AnalyticsHelper.getInitialNotification())?.data?.link,
	async () => getLaunchLink(),
];

/** The link that opened the app: a resolved short one, the system's, or that of a tapped notification. */
export async function getInitialURL(): Promise<string | undefined> {
	for (const find of sources) {
		try {
			const link = await find();
			if (link && typeof link === 'string') return link;
		} catch (error) {
			AnalyticsHelper.handleError('getLinking/getInitialURL', error);
		}
	}
	return undefined;
}
