import type { LiveParam } from '@/navigation/LiveParam';

export type PromotionsParams = {
	/** Lets the user choose a code for a booking. */
	selectionMode?: boolean;
	/** Called with the chosen code after the screen has closed. */
	onApplyCode?: LiveParam<(code: string) => void>;
};
