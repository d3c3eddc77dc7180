import { localeFor } from '../device/localeFor';

/** The locale for dates and times in browser controls, in the language of the page. */
export const pageLocale = () => localeFor(document.documentElement.lang || 'en');
