import { i18n } from './i18n';
import type { Message, MessageArguments, MessageKey, MessageValue } from './MessageCatalog';

export const Localization = {
	t: <Key extends MessageKey>(key: Key, ...[values]: MessageArguments<Key>): Message<Key> =>
		i18n.t(key, { ...values }),
	numberToRounded: (value: number, options: { precision: number }) =>
		i18n.numberToRounded(value, { ...options, stripInsignificantZeros: true }),
	numberToDelimited: (value: MessageValue) => i18n.numberToDelimited(value),
};
