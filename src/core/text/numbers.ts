import { writtenNumber } from '@/l10n/Localization';

/** Formats 1250 as "1.2K". Rounds down. */
export function customCompactFormat(count: number) {
	if (count < 1e3) return String(count);
	if (count < 1e6) return `${writtenNumber(Math.floor(count / 1e2) / 10)}K`;
	if (count < 1e9) return `${writtenNumber(Math.floor(count / 1e5) / 10)}M`;
	return `${writtenNumber(Math.floor(count / 1e8) / 10)}B`;
}

/** Formats 0.256 as "25.6%" in English. */
export const formattedPercentage = (fraction: number) =>
	writtenNumber(fraction, { style: 'percent', maximumFractionDigits: 1 });
