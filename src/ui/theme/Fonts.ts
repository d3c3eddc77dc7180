/** The faces that the app carries. `mediumTwo` is the popups' name for the same face. */
export const Fonts = {
	light: 'Roboto-Light',
	medium: 'Roboto-Medium',
	mediumTwo: 'Roboto-Medium',
	bold: 'Roboto-Bold',
	black: 'Roboto-Black',
} as const;
