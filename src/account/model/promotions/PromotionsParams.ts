import type { LiveParam } from '@/navigation/LiveParam';

export type PromotionsParams = {
	/** The list is there to choose a code for a booking. */
	selectionMode?: boolean;
	/** Called with the chosen code when the screen has closed. */
	onApplyCode?: LiveParam<(code: string) => void>;
};
