/*
 * Searches the fetched promotions for one that matches and shows it in a popup at the bottom. The
 * two exported functions share the search and the popup. They differ in the test they pass and in
 * what follows when nothing matches: a code from a link ends in a failure notice, the unprompted
 * offer ends silently.
 */
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { showNotice } from '@/ui/notices/showNotice';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { afterPopup } from '@/ui/popups/afterPopup';
import { FakePromotionsRepository } from '../../data/promotions/FakePromotionsRepository';
import type { Promotion } from '../../model/promotions/Promotion';
import { PromotionsPopup } from './PromotionsPopup';

/** Offers the promotion named by a link. */
export async function showPromotion(code: string): Promise<void> {
	const promotion = await findPromotion((one) => one.code === code);
	if (promotion) afterPopup(() => show(promotion));
	else showNotice(LocalizedStrings.promotions.invalidCode, 'failure', 3000);
}

/** Offers the first unclaimed promotion, unless a popup is already open. */
export async function showUnclaimedPromotion(): Promise<void> {
	const promotion = await findPromotion(({ claimed }) => !claimed);
	if (promotion) show(promotion);
}

async function findPromotion(isWanted: (promotion: Promotion) => boolean) {
	const answer = await FakePromotionsRepository.fetchAllCodes();
	// A failed answer and a list without a match both give undefined, so the callers treat them
	// alike.
	return answer.success ? answer.results.find(isWanted) : undefined;
}

const show = (promotion: Promotion) =>
	AlertHelper.showCustom(<PromotionsPopup promotion={promotion} />, 'bottom', true);
