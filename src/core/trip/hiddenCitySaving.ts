import { warnInDevelopment } from '@/core/analytics/warnInDevelopment';

/** The saving in US cents that a meta hash carries: its second field is JSON, the rest is opaque. */
export function hiddenCitySaving(metaHash: string) {
	const field = metaHash.split('|')[1];
	if (!field) return undefined;
	try {
		const meta: unknown = JSON.parse(field);
		if (!isRecord(meta) || !Array.isArray(meta.savings)) return undefined;
		const saving: unknown = meta.savings[2];
		return typeof saving === 'number' && Number.isFinite(saving) ? saving : undefined;
	} catch (error) {
		warnInDevelopment(`Incorrect format of metaDataString: ${error}`);
		return undefined;
	}
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
	typeof value === 'object' && value !== null;
