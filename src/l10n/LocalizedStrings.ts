import * as account from './strings/account';
import * as app from './strings/app';
import * as bookingForms from './strings/bookingForms';
import { cars } from './strings/cars';
import * as dashboard from './strings/dashboard';
import { filters } from './strings/filters';
import { flights } from './strings/flights';
import { guarantee } from './strings/guarantee';
import { hotel } from './strings/hotel';
import * as onboarding from './strings/onboarding';
import { profile } from './strings/profile';
import { rewards } from './strings/rewards';
import * as search from './strings/search';
import { tarvguesser } from './strings/tarvguesser';

/** Every text of the app, in the language that was chosen at start. */
export const LocalizedStrings = {
	...app,
	...onboarding,
	...account,
	...search,
	...dashboard,
	...bookingForms,
	cars,
	filters,
	flights,
	guarantee,
	hotel,
	profile,
	rewards,
	tarvguesser,
};
