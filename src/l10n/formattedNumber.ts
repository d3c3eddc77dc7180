import { Localization } from './Localization';

/** The count chooses the plural form, its written form stands in the text. */
export function formattedNumber(count: number) {
	const rounded = Localization.numberToRounded(count, { precision: 0 });
	return { count, formatted_number: Localization.numberToDelimited(rounded) };
}
