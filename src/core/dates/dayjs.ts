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
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';

library.extend(advancedFormat);
library.extend(customParseFormat);
library.extend(localeData);
library.extend(localizedFormat);
library.extend(relativeTime);
library.extend(updateLocale);
library.extend(utc);
library.locale(LocalizedStrings.general.language);
// One language may have several calendars: weeks begin on Monday in Britain, on Sunday in America.
library.updateLocale(library.locale(), { weekStart: DeviceProfile.firstWeekday });

/** Month names beside a day, in languages that decline them: "březen 2025", but "7. března". */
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

/** The date library with the app's language. Import it only from here. */
export const dayjs = library;

/** A text without an offset is in the device's zone; a number is a timestamp in milliseconds. */
export type DateValue = string | number | Date | Dayjs;

/** The date's own calendar day, as the backend writes dates. */
export const toISODate = (date: Dayjs) => date.format('YYYY-MM-DD');

/** Returns an empty text for an invalid date. */
export function formatDate(date: DateValue, pattern: string) {
	const parsed = dayjs(date);
	return parsed.isValid() ? parsed.format(pattern) : '';
}

export const OFFSET = /(Z|[+-]\d{2}:?\d{2})$/;

/**
 * Parses the date and time as written, ignoring the offset. Airport times look the same on every
 * device, and every day has 24 hours.
 */
export const asWritten = (date: DateValue) =>
	typeof date === 'string' ? dayjs.utc(date.replace(OFFSET, '')) : dayjs(date).utc(true);
