import type { Promotion } from './Promotion';

type PromotionAnswer = { success: true; code: Promotion } | { success: false; message: string };

/** Stores the user's promotions. */
export interface PromotionsRepository {
	fetchAllCodes(): Promise<{ success: true; results: readonly Promotion[] } | { success: false }>;
	/** Claims the promotion with this code, or adds the code as a new one. */
	applyCode(code: string): Promise<PromotionAnswer>;
	/** The code that is selected when the list opens. */
	getSelectedPromoCode(): string | undefined;
	setSelectedPromoCode(code: string): void;
}
