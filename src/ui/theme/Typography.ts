import { Fonts } from './Fonts';

export const Typography = {
	/** Of a screen's page or a sheet. */
	title: { fontFamily: Fonts.bold, fontSize: 20, lineHeight: 26 },
	/** Of a card, a section or a row. */
	heading: { fontFamily: Fonts.medium, fontSize: 16, lineHeight: 22 },
	price: { fontFamily: Fonts.bold, fontSize: 20, lineHeight: 24 },
	body: { fontFamily: Fonts.medium, fontSize: 14, lineHeight: 17 },
	body2: { fontFamily: Fonts.light, fontSize: 14, lineHeight: 17 },
	caption: { fontFamily: Fonts.medium, fontSize: 12, lineHeight: 16 },
	/** Names a value that stands beside or below it. */
	label: { fontFamily: Fonts.light, fontSize: 12, lineHeight: 16 },
} as const;
