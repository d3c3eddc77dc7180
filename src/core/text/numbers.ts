import { writtenNumber } from '@/l10n/Localization';

/** Formats 1250 as "1.2K". Rounds down. */
export function customCompactFormat(count: number) {
	if (count < 1e3) return String(count);
	if (count < 1e6) return `${writtenNumber(Math.floor(count / 1e2) / 10)}K`;
	if (count < 1e9) return `${writtenNumber(Math.floor(count / 1e5) / 10)}M`;
	return `${writtenNumber(Math.floor(count / 1e8) / 10)}B`;
}

const isDigit = (code: number) => /\p{Nd}/u.test(String.fromCodePoint(code));

/**
 * Turns the digits of other scripts, such as those on Arabic number pads, into 0 to 9. Wide digits
 * stay: replacing what a Japanese keyboard is still composing would double them.
 */
export const latinDigits = (text: string) =>
	text.replace(/(?![０-９])\p{Nd}/gu, (digit) => {
		const code = digit.codePointAt(0) ?? 0;
		// The digits of each script follow each other.
		let value = 0;
		while (isDigit(code - value - 1)) value += 1;
		return String(value);
	});

/** Formats 0.256 as "25.6%" in English. */
export const formattedPercentage = (fraction: number) =>
	writtenNumber(fraction, { style: 'percent', maximumFractionDigits: 1 });
