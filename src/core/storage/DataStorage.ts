import { fastStore } from '@/platform/fastStore';

export const DataStorage = {
	/** Chosen by hand; absent: the device's language. */
	getLanguage: () => fastStore.get('LANGUAGE'),
	setLanguage(language: string | null) {
		if (language === null) fastStore.remove('LANGUAGE');
		else fastStore.set('LANGUAGE', language);
	},
};
