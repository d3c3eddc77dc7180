import { buildSettings } from '@/core/constants/buildSettings';

/** On the product's own web domain, where a page may know the user's session. */
export function isTarvolinUrl(address: string): boolean {
	const { host } = new URL(address);
	return host === buildSettings.webDomain || host.endsWith(`.${buildSettings.webDomain}`);
}
