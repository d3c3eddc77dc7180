import { i18n } from './i18n';
import type { Message, MessageArguments, MessageKey, MessageValue } from './MessageCatalog';

export const Localization = {
	t<Key extends MessageKey>(key: Key, ...[values]: MessageArguments<Key>): Message<Key> {
		// The start reads over a thousand texts, and most of them hold no value: those need no library.
		const { translations, locale } = i18n;
		const text = translations[locale]?.[key] ?? translations.en?.[key];
		return typeof text === 'string' && !values ? text : i18n.t(key, { ...values });
	},
	numberToRounded: (value: number, options: { precision: number }) =>
		i18n.numberToRounded(value, { ...options, stripInsignificantZeros: true }),
	numberToDelimited: (value: MessageValue) => i18n.numberToDelimited(value),
};
