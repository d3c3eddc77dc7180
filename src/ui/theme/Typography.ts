import { Fonts } from './Fonts';

export const Typography = {
	caption: { fontFamily: Fonts.medium, fontSize: 12, lineHeight: 16 },
	body: { fontFamily: Fonts.medium, fontSize: 14, lineHeight: 17 },
	body2: { fontFamily: Fonts.light, fontSize: 14, lineHeight: 17 },
} as const;
