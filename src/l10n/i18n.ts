import { I18n } from 'i18n-js';
import en from './en';

/** Holds English, to which every gap falls back, and the chosen language. Texts are read through `Localization`. */
export const i18n = new I18n({ en }, { defaultLocale: 'en', enableFallback: true });

// The package's own form would read braces inside a value, such as a hotel's name, as a placeholder.
i18n.interpolate = (_, message, values) =>
	message.replace(/\{\{(\w+)\}\}/g, (_marker, name: string) =>
		String(values[name] ?? `[missing "${name}" value]`),
	);
