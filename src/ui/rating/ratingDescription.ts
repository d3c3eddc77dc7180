import { LocalizedStrings } from '@/l10n/LocalizedStrings';

/** A word for a guest rating out of 10, as it is written: 8.96 reads 9.0 and counts as 9. */
export function ratingDescription(rating: number) {
	const written = Number(rating.toFixed(1));
	if (written >= 9) return LocalizedStrings.hotel.ratingExcellent;
	return written >= 7 ? LocalizedStrings.hotel.ratingGood : LocalizedStrings.hotel.ratingAverage;
}
