import { writtenNumber } from '@/l10n/Localization';

/** 1250 reads "1.2K": tenths are cut, never rounded up. */
export function customCompactFormat(count: number) {
	if (count < 1e3) return String(count);
	if (count < 1e6) return `${writtenNumber(Math.floor(count / 1e2) / 10)}K`;
	if (count < 1e9) return `${writtenNumber(Math.floor(count / 1e5) / 10)}M`;
	return `${writtenNumber(Math.floor(count / 1e8) / 10)}B`;
}

/** 0.256 reads "25.6%" in English. */
export const formattedPercentage = (fraction: number) =>
	writtenNumber(fraction, { style: 'percent', maximumFractionDigits: 1 });
