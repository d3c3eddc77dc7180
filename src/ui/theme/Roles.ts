import { Colors } from './Colors';
import { DarkColors } from './DarkColors';

/**
 * What a colour is for, in both themes: `themedStyle(Roles, (colors) => …)`. A screen has a colour of its
 * own only where the place asks for it.
 */
export const Roles = {
	light: {
		text: Colors.marine,
		mutedText: Colors.battleshipGrey,
		placeholder: Colors.warmGreyNine,
		textOnColor: Colors.white,

		/** Behind everything; cards, lists and sheets are surfaces on it. */
		page: Colors.background,
		surface: Colors.white,
		headerBar: Colors.lightNavyTwo,
		line: Colors.border,
		/** A row or card under the finger. */
		pressed: Colors.whitePressed,
		/** The fill of what can't be used now. */
		disabled: Colors.pinkishGreySeven,

		/** Main buttons, and what is selected. */
		action: Colors.clearBlueTwo,
		/** Links and marks. */
		accent: Colors.curiousBlue,
		/** Savings, free cancellation, "valid". */
		success: Colors.dezivuvidUvavi,
		warning: Colors.camel,
		/** Errors, deleting, "non refundable". */
		danger: Colors.deleteButton,
		/** Exclusive rates, promotions, hidden cities. */
		deal: Colors.darkishPink,
	},
	dark: {
		text: DarkColors.marine,
		mutedText: DarkColors.battleshipGrey,
		placeholder: Colors.warmGreyThree,
		textOnColor: Colors.white,

		page: DarkColors.background,
		surface: DarkColors.white,
		headerBar: DarkColors.lightNavyTwo,
		line: DarkColors.pinkishGreySeven,
		pressed: DarkColors.whitePressed,
		disabled: DarkColors.placeholder,

		action: DarkColors.clearBlueTwo,
		accent: Colors.skyBlue,
		success: Colors.greenishTeal,
		warning: Colors.creamCan,
		danger: Colors.salmonTwo,
		deal: Colors.darkishPink,
	},
} as const;
