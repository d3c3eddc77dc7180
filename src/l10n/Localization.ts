import { I18n } from 'i18n-js';
import { localeFor } from '@/platform/device/localeFor';
import en from './en';
import type { Message, MessageArguments, MessageKey, MessageValue } from './MessageCatalog';

/** Has the chosen language, and English for missing texts. Read texts through `Localization`. */
export const i18n = new I18n({ en }, { defaultLocale: 'en', enableFallback: true });

// The library's version would treat braces inside a value, such as a hotel's name, as a
// placeholder.
i18n.interpolate = (_, message, values) =>
	message.replace(/\{\{(\w+)\}\}/g, (_marker, name: string) =>
		String(values[name] ?? `[missing "${name}" value]`),
	);

export const Localization = {
	t<Key extends MessageKey>(key: Key, ...[values]: MessageArguments<Key>): Message<Key> {
		// More than a thousand texts are read at start. Most have no values and can skip the slow
		// library.
		const { translations, locale } = i18n;
		const text = translations[locale]?.[key] ?? translations.en?.[key];
		return typeof text === 'string' && !values ? text : i18n.t(key, { ...values });
	},
	numberToRounded: (value: number, { precision }: { precision: number }) =>
		writtenNumber(value, { maximumFractionDigits: precision, useGrouping: false }),
	numberToDelimited: (value: MessageValue) =>
		writtenNumber(Number(value), { maximumFractionDigits: 20 }),
};

/** The language of the texts, which may differ from the device's. */
const language = () => Localization.t('general_language');

const formatters = new Map<string, Intl.NumberFormat>();

/** Formats a number in the language of the texts and the user's country: "1.234,5" in German. */
export function writtenNumber(value: number, options: Intl.NumberFormatOptions = {}): string {
	const key = language() + JSON.stringify(options);
	// Cached, since creating a formatter is slow.
	const formatter = formatters.get(key) ?? new Intl.NumberFormat(localeFor(language()), options);
	formatters.set(key, formatter);
	return formatter.format(value);
}

/** Values for a plural text: `count` selects the form, `formatted_number` is shown. */
export const formattedNumber = (count: number) => ({
	count,
	formatted_number: writtenNumber(count, { maximumFractionDigits: 0 }),
});

const SUFFIXES = [
	{ from: 1_000_000_000, suffix: 'B' },
	{ from: 1_000_000, suffix: 'M' },
	{ from: 1_000, suffix: 'k' },
];

/** Formats 1999 as "1.9k". Rounds down, so that players don't see more points than they have. */
export function shortFormToNumber(value: number): string {
	const unit = SUFFIXES.find(({ from }) => value >= from);
	if (!unit) return Localization.numberToRounded(value, { precision: 0 });
	const tenths = Math.floor(value / (unit.from / 10));
	return Localization.numberToRounded(tenths / 10, { precision: 1 }) + unit.suffix;
}

/** Upper case by the rules of the language: Turkish has a dotted "İ", and Greek drops accents. */
export const inCapitals = (text: string) => text.toLocaleUpperCase(language());

/** Only English titles are capitalised word by word. */
export const isEnglish = () => language().startsWith('en');
export const titleCase = () => (isEnglish() ? 'capitalize' : 'none');

/** For a text in the middle of a sentence: "Pro Nacht" becomes "pro Nacht". */
export const withSmallStart = (text: string) =>
	text.charAt(0).toLocaleLowerCase(language()) + text.slice(1);
