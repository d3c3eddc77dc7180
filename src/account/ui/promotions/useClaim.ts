import { useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { showNotice } from '@/ui/notices/showNotice';
import { FakePromotionsRepository } from '../../data/promotions/FakePromotionsRepository';
import { promotionsQuery } from '../../data/promotions/promotionsQuery';

/** Claims the code, shows the result and closes the popup. */
export function useClaim(code: string): () => Promise<void> {
	const close = useCloseScreen();
	const queries = useQueryClient();
	// A second tap can arrive while the popup closes.
	const isAnswered = useRef(false);
	return async () => {
		if (isAnswered.current) return;
		isAnswered.current = true;
		const answer = await FakePromotionsRepository.applyCode(code);
		if (answer.success) {
			FakePromotionsRepository.setSelectedPromoCode(answer.code.code);
			// The list of promotions may be open below the popup.
			queries.invalidateQueries(promotionsQuery);
			showNotice(LocalizedStrings.promotions.claimedMessage, 'success', 3000);
		} else {
			showNotice(answer.message, 'failure', 3000);
		}
		close();
	};
}
