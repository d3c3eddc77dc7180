import { about } from './strings/about';
import { accounts } from './strings/accounts';
import { activation } from './strings/activation';
import { addressAutocomplete } from './strings/addressAutocomplete';
import { alerts } from './strings/alerts';
import { alertView } from './strings/alertView';
import { attPrompt } from './strings/attPrompt';
import { auth } from './strings/auth';
import { bookForm } from './strings/bookForm';
import { calendar } from './strings/calendar';
import { cars } from './strings/cars';
import { chargeSummary } from './strings/chargeSummary';
import { codePush } from './strings/codePush';
import { config } from './strings/config';
import { creditCardInput } from './strings/creditCardInput';
import { dashboard } from './strings/dashboard';
import { dateFormatter } from './strings/dateFormatter';
import { deals } from './strings/deals';
import { disclaimer } from './strings/disclaimer';
import { errors } from './strings/errors';
import { errorView } from './strings/errorView';
import { favorites } from './strings/favorites';
import { feedback } from './strings/feedback';
import { filters } from './strings/filters';
import { flightConfirmation } from './strings/flightConfirmation';
import { flights } from './strings/flights';
import { general } from './strings/general';
import { guarantee } from './strings/guarantee';
import { homeAirport } from './strings/homeAirport';
import { hotel } from './strings/hotel';
import { moreMenu } from './strings/moreMenu';
import { notificationPermission } from './strings/notificationPermission';
import { onboarding } from './strings/onboarding';
import { paymentInformation } from './strings/paymentInformation';
import { profile } from './strings/profile';
import { progress } from './strings/progress';
import { promotions } from './strings/promotions';
import { quickActions } from './strings/quickActions';
import { recovery } from './strings/recovery';
import { reviews } from './strings/reviews';
import { rewards } from './strings/rewards';
import { search } from './strings/search';
import { suggestions } from './strings/suggestions';
import { tabbar } from './strings/tabbar';
import { tarvguesser } from './strings/tarvguesser';
import { timeFormatter } from './strings/timeFormatter';
import { traveler } from './strings/traveler';
import { travelTuesday } from './strings/travelTuesday';

/** Every text of the app. Built once, in the language chosen at start. */
export const LocalizedStrings = {
	general,
	dateFormatter,
	timeFormatter,
	tabbar,
	onboarding,
	alerts,
	deals,
	accounts,
	about,
	promotions,
	search,
	config,
	reviews,
	feedback,
	addressAutocomplete,
	alertView,
	bookForm,
	calendar,
	creditCardInput,
	chargeSummary,
	disclaimer,
	flightConfirmation,
	flights,
	filters,
	cars,
	hotel,
	moreMenu,
	notificationPermission,
	paymentInformation,
	progress,
	suggestions,
	traveler,
	activation,
	recovery,
	favorites,
	rewards,
	auth,
	profile,
	errors,
	errorView,
	dashboard,
	homeAirport,
	tarvguesser,
	attPrompt,
	quickActions,
	guarantee,
	travelTuesday,
	codePush,
};
