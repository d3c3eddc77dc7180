import { Localization } from './Localization';

const SUFFIXES = [
	{ from: 1_000_000_000, suffix: 'B' },
	{ from: 1_000_000, suffix: 'M' },
	{ from: 1_000, suffix: 'k' },
];

/** 1999 becomes "1.9k": cut down to tenths, so that nobody sees more points than were won. */
export function shortFormToNumber(value: number): string {
	const unit = SUFFIXES.find(({ from }) => value >= from);
	if (!unit) return Localization.numberToRounded(value, { precision: 0 });
	const tenths = Math.floor(value / (unit.from / 10));
	return Localization.numberToRounded(tenths / 10, { precision: 1 }) + unit.suffix;
}
