import { firebase } from './firebase';
import { handleError } from './handleError';

type LinkParameters = Record<string, string>;

const campaignNames = ['source', 'medium', 'campaign', 'term', 'content'];
const sentNames = [...campaignNames, 'aclid', 'cp1'];

/** Reports the campaign of a link. `onCampaign` passes its parameters to the web site. */
export function addDeeplinkEvent(
	link: string,
	onCampaign: (parameters: LinkParameters) => void,
): void {
	const query = queryOf(link);
	if (!query.some(([name]) => name.startsWith('utm_'))) return;
	const parameters: LinkParameters = Object.fromEntries(
		query.map(([name, value]) => [name.replace('utm_', ''), value]),
	);
	if (!parameters.source || !parameters.medium || !parameters.campaign) {
		handleError(`logCampaignDetails: ${areaOf(link)}`);
		return;
	}
	firebase().analytics.logEvent(
		'campaign_details',
		Object.fromEntries(Object.entries(parameters).filter(([name]) => sentNames.includes(name))),
	);
	onCampaign(
		Object.fromEntries(
			Object.entries(parameters).map(([name, value]) => [
				campaignNames.includes(name) ? `utm_${name}` : name,
				value,
			]),
		),
	);
}

function queryOf(link: string): [string, string][] {
	return [...new URLSearchParams(/^[^?#]*\?([^#]*)/.exec(link)?.[1])];
}

/**
 * Links can hold an activation code, a booking reference or an address: report their first part
 * only.
 */
function areaOf(link: string): string {
	return link.match(/^(https?:\/\/[^/?#]*\/|[^:/?#]+:\/\/)?[^/?#]*/i)?.[0] ?? '';
}
