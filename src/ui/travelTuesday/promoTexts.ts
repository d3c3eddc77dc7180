import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { TravelTuesdayPromoState } from './travelTuesdaySchedule';

/** Where the promotion is shown: in the row above the flights found, or while a booking is prepared. */
export type TravelTuesdayViewType = 'flights' | 'loading';

const texts = LocalizedStrings.travelTuesday;

export function promoTitle(state: TravelTuesdayPromoState) {
	if (state === 'countdown') return texts.countdownTitle;
	return state === 'active' ? texts.activeTitle : texts.lastChanceTitle;
}

/** Stands above the countdown or the code. */
export function promoInstruction(state: TravelTuesdayPromoState, viewType: TravelTuesdayViewType) {
	const isBand = viewType === 'flights';
	if (state === 'countdown') return isBand ? texts.countdownPromo2 : texts.countdownPromo1;
	if (isBand) return texts.promo3;
	return state === 'last_chance' ? texts.promo2 : texts.promo1;
}
