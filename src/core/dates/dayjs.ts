import type { Dayjs } from 'dayjs';
import library from 'dayjs';
import 'dayjs/locale/bg';
import 'dayjs/locale/cs';
import 'dayjs/locale/da';
import 'dayjs/locale/de';
import 'dayjs/locale/el';
import 'dayjs/locale/es';
import 'dayjs/locale/fi';
import 'dayjs/locale/fr';
import 'dayjs/locale/id';
import 'dayjs/locale/it';
import 'dayjs/locale/ja';
import 'dayjs/locale/ko';
import 'dayjs/locale/nl';
import 'dayjs/locale/pl';
import 'dayjs/locale/pt';
import 'dayjs/locale/ro';
import 'dayjs/locale/sk';
import 'dayjs/locale/sv';
import 'dayjs/locale/tr';
import 'dayjs/locale/uk';
import 'dayjs/locale/vi';
import 'dayjs/locale/zh';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import localeData from 'dayjs/plugin/localeData';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import updateLocale from 'dayjs/plugin/updateLocale';
import utc from 'dayjs/plugin/utc';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';

library.extend(advancedFormat);
library.extend(customParseFormat);
library.extend(localeData);
library.extend(localizedFormat);
library.extend(relativeTime);
library.extend(updateLocale);
library.extend(utc);
library.locale(LocalizedStrings.general.language);

/** A month beside its day, in languages that then bend it: "březen 2025", but "7. března". */
const monthsBesideDay = {
	cs: 'ledna února března dubna května června července srpna září října listopadu prosince',
	el: 'Ιανουαρίου Φεβρουαρίου Μαρτίου Απριλίου Μαΐου Ιουνίου Ιουλίου Αυγούστου Σεπτεμβρίου Οκτωβρίου Νοεμβρίου Δεκεμβρίου',
	fi: 'tammikuuta helmikuuta maaliskuuta huhtikuuta toukokuuta kesäkuuta heinäkuuta elokuuta syyskuuta lokakuuta marraskuuta joulukuuta',
	sk: 'januára februára marca apríla mája júna júla augusta septembra októbra novembra decembra',
};
for (const [tag, names] of Object.entries(monthsBesideDay)) {
	const besideDay = names.split(' ');
	const alone = library.Ls[tag]?.months;
	const months = (date: Dayjs, pattern: string) =>
		(/D.*MMMM/.test(pattern) ? besideDay : alone)?.[date.month()];
	library.updateLocale(tag, { months });
}

library.updateLocale('el', { meridiem: (hour: number) => (hour < 12 ? 'πμ' : 'μμ') });

/** The date library, ready for the app's language. Import it from here only. */
export const dayjs = library;

/** A text without an offset is local to the device; a number is a time in milliseconds. */
export type DateValue = string | number | Date | Dayjs;

/** The date's own calendar day, as the backend writes dates. */
export const toISODate = (date: Dayjs) => date.format('YYYY-MM-DD');

/** A date that can't be read shows as nothing, never as an error text. */
export function formatDate(date: DateValue, pattern: string) {
	const parsed = dayjs(date);
	return parsed.isValid() ? parsed.format(pattern) : '';
}

const OFFSET = /(Z|[+-]\d{2}:?\d{2})$/;

/**
 * The date and time as the text gives them, in a zone without clock changes: an airport's clock
 * shows the same on every device, and between two dates lie only whole days.
 */
export const asWritten = (date: DateValue) =>
	typeof date === 'string' ? dayjs.utc(date.replace(OFFSET, '')) : dayjs(date).utc(true);
