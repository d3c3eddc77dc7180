/**
 * Spread into a touchable that is only sometimes a button. Otherwise it mustn't count as a disabled
 * one: screen readers would call its texts dimmed.
 */
export const buttonIf = (isButton: boolean) =>
	isButton
		? ({ accessibilityRole: 'button' } as const)
		: { accessible: false, disabled: true, focusable: false };
