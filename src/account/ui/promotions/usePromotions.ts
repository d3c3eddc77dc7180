/*
 * Keeps the state for choosing and adding promotions. The list comes from a shared query, while
 * the typed code and the selection are local state. A code that was added isn't inserted here: it
 * appears once the list has been fetched again.
 */
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { useShowOutcome } from '@/ui/popups/afterPopup';
import { FakePromotionsRepository } from '../../data/promotions/FakePromotionsRepository';
import { promotionsQuery } from '../../data/promotions/promotionsQuery';
import type { Promotion } from '../../model/promotions/Promotion';

/** The list of promotions, the selected one, and the field for a new code. */
export function usePromotions() {
	const showOutcome = useShowOutcome();
	const [promoCode, onChangeText] = useState('');
	// The getter is passed uncalled, so React reads the stored code for the first render and later
	// choices stay in this state.
	const [selectedPromoCode, setSelectedPromoCode] = useState(
		FakePromotionsRepository.getSelectedPromoCode,
	);
	const {
		data: promos = [],
		isFetching: isLoading,
		refetch: fetchItems,
	} = useQuery(promotionsQuery);

	const onAddCode = async () => {
		const answer = await FakePromotionsRepository.applyCode(promoCode);
		if (answer.success) {
			// A refused code stays in the field, so that it can be corrected.
			onChangeText('');
			fetchItems();
		} else {
			showOutcome(() => AlertHelper.showInfo(LocalizedStrings.alerts.warningTitle, answer.message));
		}
	};

	return {
		promos,
		promoCode,
		selectedPromoCode,
		isLoading,
		onChangeText,
		onAddCode,
		// Choosing the selected promotion again clears the selection.
		onSelectPromo: ({ code }: Promotion) =>
			setSelectedPromoCode(code === selectedPromoCode ? undefined : code),
		isAddButtonEnabled: promoCode.trim() !== '',
		isApplyButtonEnabled: promos.some(({ code }) => code === selectedPromoCode),
	};
}
