import { I18n } from 'i18n-js';
import { en } from './en';
import type { Message, MessageArguments, MessageKey, MessageValue } from './MessageCatalog';

export const i18n = new I18n({ en }, { defaultLocale: 'en', enableFallback: true });

// The package's own form would read braces inside a value, such as a hotel's name, as a placeholder.
i18n.interpolate = (_, message, values) =>
	message.replace(/\{\{(\w+)\}\}/g, (_marker, name: string) =>
		String(values[name] ?? `[missing "${name}" value]`),
	);

export const Localization = {
	t: <Key extends MessageKey>(key: Key, ...[values]: MessageArguments<Key>): Message<Key> =>
		i18n.t(key, { ...values }),
	numberToRounded: (value: number, options: { precision: number }) =>
		i18n.numberToRounded(value, options),
	numberToDelimited: (value: MessageValue) => i18n.numberToDelimited(value),
};
