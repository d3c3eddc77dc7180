import { warnInDevelopment } from '@/core/errors/warnInDevelopment';

/** The saving in US cents that a meta hash carries: its second field is JSON, the rest is opaque. */
export function hiddenCitySaving(metaHash: string) {
	const field = metaHash.split('|')[1];
	if (!field) return undefined;
	try {
		const saving: unknown = JSON.parse(field)?.savings?.[2];
		return typeof saving === 'number' ? saving : undefined;
	} catch (error) {
		warnInDevelopment(`Incorrect format of metaDataString: ${error}`);
		return undefined;
	}
}
