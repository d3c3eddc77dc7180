import { I18n } from 'i18n-js';
import { localeFor } from '@/platform/localeFor';
import en from './en';
import type { Message, MessageArguments, MessageKey, MessageValue } from './MessageCatalog';

/** Holds English, to which every gap falls back, and the chosen language. Texts are read through `Localization`. */
export const i18n = new I18n({ en }, { defaultLocale: 'en', enableFallback: true });

// The package's own form would read braces inside a value, such as a hotel's name, as a placeholder.
i18n.interpolate = (_, message, values) =>
	message.replace(/\{\{(\w+)\}\}/g, (_marker, name: string) =>
		String(values[name] ?? `[missing "${name}" value]`),
	);

export const Localization = {
	t<Key extends MessageKey>(key: Key, ...[values]: MessageArguments<Key>): Message<Key> {
		// The start reads over a thousand texts, and most of them hold no value: those need no library.
		const { translations, locale } = i18n;
		const text = translations[locale]?.[key] ?? translations.en?.[key];
		return typeof text === 'string' && !values ? text : i18n.t(key, { ...values });
	},
	numberToRounded: (value: number, { precision }: { precision: number }) =>
		writtenNumber(value, { maximumFractionDigits: precision, useGrouping: false }),
	numberToDelimited: (value: MessageValue) =>
		writtenNumber(Number(value), { maximumFractionDigits: 20 }),
};

/** Of the texts on show, which may be another one than the device's. */
const language = () => Localization.t('general_language');

const formatters = new Map<string, Intl.NumberFormat>();

/** A number as the language of the texts writes it, in the person's own country: beside German words "1.234,5". */
export function writtenNumber(value: number, options: Intl.NumberFormatOptions = {}): string {
	const key = language() + JSON.stringify(options);
	// Making one takes far longer than using it.
	const formatter = formatters.get(key) ?? new Intl.NumberFormat(localeFor(language()), options);
	formatters.set(key, formatter);
	return formatter.format(value);
}

/** The count chooses the plural form, its written form stands in the text. */
export const formattedNumber = (count: number) => ({
	count,
	formatted_number: writtenNumber(count, { maximumFractionDigits: 0 }),
});

const SUFFIXES = [
	{ from: 1_000_000_000, suffix: 'B' },
	{ from: 1_000_000, suffix: 'M' },
	{ from: 1_000, suffix: 'k' },
];

/** 1999 becomes "1.9k": cut down to tenths, so that nobody sees more points than were won. */
export function shortFormToNumber(value: number): string {
	const unit = SUFFIXES.find(({ from }) => value >= from);
	if (!unit) return Localization.numberToRounded(value, { precision: 0 });
	const tenths = Math.floor(value / (unit.from / 10));
	return Localization.numberToRounded(tenths / 10, { precision: 1 }) + unit.suffix;
}

/** Capitals by the rules of the texts' language: Turkish dots its "İ", and Greek drops its accents. */
export const inCapitals = (text: string) => text.toLocaleUpperCase(language());

/** English titles are shown with a capital at each word; other languages don't write like that. */
export const isEnglish = () => language().startsWith('en');
export const titleCase = () => (isEnglish() ? 'capitalize' : 'none');

/** For a text that follows another one: "Pro Nacht" becomes "pro Nacht". */
export const withSmallStart = (text: string) =>
	text.charAt(0).toLocaleLowerCase(language()) + text.slice(1);
