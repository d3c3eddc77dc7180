import type { Promotion } from './Promotion';

type PromotionAnswer = { success: true; code: Promotion } | { success: false; message: string };

/** Where the user's promotions are kept. */
export interface PromotionsRepository {
	fetchAllCodes(): Promise<{ success: true; results: readonly Promotion[] } | { success: false }>;
	/** Adds a code to the user's promotions, or claims the one that carries it. */
	applyCode(code: string): Promise<PromotionAnswer>;
	/** The code that is chosen when the list opens. */
	getSelectedPromoCode(): string | undefined;
	setSelectedPromoCode(code: string): void;
}
