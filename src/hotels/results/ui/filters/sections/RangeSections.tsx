/*
 * Edits the price and the guest rating with sliders. The price slider works in dollars and
 * converts amounts only for its labels, while its lower end and its step are rounded with the
 * user's currency rate. The rating slider has just a lower thumb.
 */
import { useUserCurrencyContext } from '@/contexts/session';
import { convertPrice } from '@/core/prices/convertPrice';
import { writtenNumber } from '@/l10n/Localization';
import { SliderSection } from '@/ui/filters/SliderSection';
import { priceInForce } from '../../../model/filters/applyFilters';
import { filterTitles } from '../../../model/filters/filterKeys';
import { LEAST_USER_RATING } from '../../../model/filters/HotelFiltersState';
import {
	localizedRoundedPriceStep,
	localizedRoundedValue,
} from '../../../model/filters/priceRange';
import type { SectionProps } from './SectionProps';

/** The price per night. The slider moves by round amounts in the user's currency. */
export function PriceSection({ filters, onChange, isAlone }: SectionProps) {
	const { currency_rate: rate = 1, currency_code } = useUserCurrencyContext();
	const { price = {}, priceRange } = filters;
	// These are the ends the slider shows. `onChange` passes the same ones to `priceInForce`, so a
	// choice is compared with the visible ends and not with the unrounded range.
	const ends = {
		lower: localizedRoundedValue(priceRange.lower, rate),
		upper: priceRange.upper,
	};
	const range = {
		label: filterTitles.price,
		min: ends.lower,
		max: ends.upper,
		value: price,
		// At the upper end the label is open. With an upper end of 412.6, a thumb at 412.2 also
		// counts as the end, because both round down to 412, and the label is the converted 412.6
		// with a plus sign.
		boundToString(dollars: number) {
			const isOpen = Math.floor(dollars) >= Math.floor(ends.upper);
			const amount = convertPrice(isOpen ? ends.upper : dollars, {}, rate, currency_code);
			return isOpen ? `${amount}+` : amount;
		},
	};
	return (
		<SliderSection
			{...range}
			header={{ selectedRangeDisplayMode: 'header' }}
			isAlone={isAlone}
			onChange={(chosen) => onChange({ price: priceInForce({ price: chosen, priceRange: ends }) })}
			step={localizedRoundedPriceStep(rate)}
		/>
	);
}

const BEST_RATING = 10;

/**
 * The two ends are written without decimals and the values between them with one: 10 stays 10, but
 * 8 becomes 8.0.
 */
const ratingText = (rating: number) =>
	writtenNumber(rating, {
		minimumFractionDigits: rating === LEAST_USER_RATING || rating === BEST_RATING ? 0 : 1,
		maximumFractionDigits: 1,
	});

/** The minimum guest rating. */
export function UserRatingSection({ filters, onChange, isAlone }: SectionProps) {
	const range = {
		label: filterTitles.userRating,
		min: LEAST_USER_RATING,
		max: BEST_RATING,
		value: { lower: filters.userRating },
		boundToString: ratingText,
		selectedRangeDisplayMode: 'header',
	} as const;
	// A change without a lower value falls back to the least rating. A sum such as 8.299999 is
	// stored as 83 / 10 = 8.3.
	return (
		<SliderSection
			{...range}
			header={{ selectedRangeHeaderFormat: (least) => `${least}/${BEST_RATING}` }}
			isAlone={isAlone}
			// Removes the rounding errors of adding up tenths.
			onChange={({ lower = LEAST_USER_RATING }) =>
				onChange({ userRating: Math.round(lower * 10) / 10 })
			}
			reverseSelectionColors
			step={0.1}
			thumbs="lower"
		/>
	);
}
