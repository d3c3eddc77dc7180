/*
 * Merges the English texts of all areas into one flat object, in which a text is found by its key
 * alone. If two areas used the same key, the one spread later would silently win, so keys start
 * with the name of their area. MessageCatalog derives its keys, plural entries and placeholders
 * from the type of this object, so a new or renamed key changes what other catalogues and callers
 * have to provide. The date and time patterns stay nested and are read with keys such as
 * "date.formats.day_short".
 */
import { account } from './en/account';
import { app } from './en/app';
import { bookingForms } from './en/bookingForms';
import { cars } from './en/cars';
import { dashboard } from './en/dashboard';
import { filters } from './en/filters';
import { flights } from './en/flights';
import { booking } from './en/flights/booking';
import { confirmation } from './en/flights/confirmation';
import { hiddenCity } from './en/flights/hiddenCity';
import { partnersLinks } from './en/flights/partnersLinks';
import { payment } from './en/flights/payment';
import { guarantee } from './en/guarantee';
import { hotel } from './en/hotel';
import { onboarding } from './en/onboarding';
import { profile } from './en/profile';
import { rewards } from './en/rewards';
import { search } from './en/search';
import { tarvguesser } from './en/tarvguesser';

/**
 * The reference for all languages: each must translate every text. British English only has those
 * that differ.
 */
const en = {
	...app,
	...onboarding,
	...account,
	...search,
	...flights,
	...booking,
	...confirmation,
	...hiddenCity,
	...partnersLinks,
	...payment,
	...filters,
	...hotel,
	...cars,
	...bookingForms,
	...dashboard,
	...profile,
	...rewards,
	...guarantee,
	...tarvguesser,
	date: {
		formats: {
			day_short: 'D',
			month_name_day: 'MMMM D',
			month_name_day_year: 'MMMM D, YYYY',
			month_name_year: 'MMMM YYYY',
			month_short: 'MMM',
			month_short_day: 'MMM D',
			month_short_day_weekday_short: 'ddd, MMM Do',
			month_short_day_weekday_short_year: 'ddd MMM Do YYYY',
			month_short_day_year: 'MMM D, YYYY',
			short_weekday_month_day: 'ddd MMM D',
			weekday_month_day: 'dddd, MMMM D',
			weekday_short: 'ddd',
			year: 'YYYY',
		},
	},
	time: {
		formats: {
			hour_minute_12: 'h:mma',
			hour_minute_24: 'H:mm',
			hour_minute_duration: 'H[h]mm[m]',
		},
	},
} as const;

/**
 * Has to be the default export: Localization imports it that way for the fallback, and loaders in
 * available_translations resolve to modules with a default catalogue.
 */
export default en;
