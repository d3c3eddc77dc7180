import { about } from './en/about';
import { accounts } from './en/accounts';
import { activation } from './en/activation';
import { addressAutocomplete } from './en/addressAutocomplete';
import { alerts } from './en/alerts';
import { alertView } from './en/alertView';
import { attPrompt } from './en/attPrompt';
import { auth } from './en/auth';
import { bookForm } from './en/bookForm';
import { calendar } from './en/calendar';
import { cars } from './en/cars';
import { chargeSummary } from './en/chargeSummary';
import { codePush } from './en/codePush';
import { config } from './en/config';
import { creditCardInput } from './en/creditCardInput';
import { dashboard } from './en/dashboard';
import { deals } from './en/deals';
import { disclaimer } from './en/disclaimer';
import { errors } from './en/errors';
import { errorView } from './en/errorView';
import { favorites } from './en/favorites';
import { feedback } from './en/feedback';
import { filters } from './en/filters';
import { flightConfirmation } from './en/flightConfirmation';
import { flights } from './en/flights';
import { booking } from './en/flights/booking';
import { bookingConfirmation } from './en/flights/bookingConfirmation';
import { hiddenCityCheckboxes } from './en/flights/hiddenCityCheckboxes';
import { hiddenCityCheckboxesNew } from './en/flights/hiddenCityCheckboxesNew';
import { partnersLinks } from './en/flights/partnersLinks';
import { payment } from './en/flights/payment';
import { seatSelection } from './en/flights/seatSelection';
import { tiktok } from './en/flights/tiktok';
import { general } from './en/general';
import { guarantee } from './en/guarantee';
import { homeAirport } from './en/homeAirport';
import { hotel } from './en/hotel';
import { moreMenu } from './en/moreMenu';
import { notificationPermission } from './en/notificationPermission';
import { onboarding } from './en/onboarding';
import { paymentInformation } from './en/paymentInformation';
import { profile } from './en/profile';
import { progress } from './en/progress';
import { promotions } from './en/promotions';
import { quickActions } from './en/quickActions';
import { recovery } from './en/recovery';
import { reviews } from './en/reviews';
import { rewards } from './en/rewards';
import { search } from './en/search';
import { suggestions } from './en/suggestions';
import { tabbar } from './en/tabbar';
import { tarvguesser } from './en/tarvguesser';
import { traveler } from './en/traveler';
import { travelTuesday } from './en/travelTuesday';

/** The base of every other language: what a catalogue lacks is read here. */
const en = {
	...general,
	...tabbar,
	...onboarding,
	...alerts,
	...deals,
	...accounts,
	...about,
	...promotions,
	...search,
	...config,
	...reviews,
	...feedback,
	...addressAutocomplete,
	...alertView,
	...bookForm,
	...calendar,
	...creditCardInput,
	...chargeSummary,
	...disclaimer,
	...flightConfirmation,
	...flights,
	...booking,
	...hiddenCityCheckboxes,
	...hiddenCityCheckboxesNew,
	...partnersLinks,
	...seatSelection,
	...payment,
	...bookingConfirmation,
	...tiktok,
	...filters,
	...cars,
	...hotel,
	...moreMenu,
	...notificationPermission,
	...paymentInformation,
	...progress,
	...suggestions,
	...traveler,
	...activation,
	...recovery,
	...favorites,
	...rewards,
	...auth,
	...profile,
	...errors,
	...errorView,
	...dashboard,
	...homeAirport,
	...tarvguesser,
	...attPrompt,
	...quickActions,
	...guarantee,
	...travelTuesday,
	...codePush,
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

export default en;
