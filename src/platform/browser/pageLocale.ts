import { localeFor } from '../localeFor';

/** For what the page writes by itself, beside texts in its language. */
export const pageLocale = () => localeFor(document.documentElement.lang || 'en');
