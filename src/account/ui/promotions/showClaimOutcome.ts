/*
 * Shows the result of a claim for three seconds: a fixed text on green after a success, otherwise
 * the answer's own message on `Colors.lipstick`.
 */
import { showMessage } from 'react-native-flash-message';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Colors } from '@/ui/theme/Colors';
import type { PromotionAnswer } from '../../model/promotions/PromotionsRepository';

export function showClaimOutcome(answer: PromotionAnswer): void {
	showMessage({
		message: answer.success ? LocalizedStrings.promotions.claimedMessage : answer.message,
		backgroundColor: answer.success ? Colors.green : Colors.lipstick,
		duration: 3000,
	});
}
