import { setErrorReporter } from '@/core/errors/reportError';
import { messaging } from '@/core/notifications/messaging';
import type { PushMessage } from '@/platform/contracts/PushMessage';
import { addDeeplinkEvent } from './addDeeplinkEvent';
import { addEvent } from './addEvent';
import { addLoginEvent } from './addLoginEvent';
import { addScreenshotTakenEvent } from './addScreenshotTakenEvent';
import { addShowScreenEvent } from './addShowScreenEvent';
import { addSignUpEvent } from './addSignUpEvent';
import { addTapButtonEvent } from './addTapButtonEvent';
import { carEvents } from './ecommerce/carEvents';
import { flightEvents } from './ecommerce/flightEvents';
import { hotelEvents } from './ecommerce/hotelEvents';
import { handleError } from './handleError';
import { logStashForCurrentSession } from './logs';
import { requestPushPermissions } from './requestPushPermissions';
import { sendLogsToFirebase } from './sendLogsToFirebase';
import { setBookingAttribute } from './setBookingAttribute';
import { setUserAttribute } from './setUserAttribute';
import {
	updateFlightSearchAttributes,
	updateHotelSearchAttributes,
} from './updateSearchAttributes';
import { updateUserAttributes } from './updateUserAttributes';
import { updateUserID } from './updateUserID';

setErrorReporter(handleError);

/** Everything that the app reports about itself. None of it throws or waits. */
export const AnalyticsHelper = {
	...flightEvents,
	...hotelEvents,
	...carEvents,
	addDeeplinkEvent,
	addEvent,
	addGuaranteeLandingVisitedUserProperty: () => setUserAttribute('guarantee_visited', 'true'),
	addLoginEvent,
	addScreenshotTakenEvent,
	addShowScreenEvent,
	addSignUpEvent,
	addTapButtonEvent,
	/** The notification whose tap started the app. */
	getInitialNotification: () => messaging().getInitialNotification(),
	handleError,
	logStashForCurrentSession,
	/** Hands over each notification that is tapped while the app is in the background. */
	onNotificationOpenedApp: (listener: (message: PushMessage) => void) =>
		messaging().onNotificationOpened(listener),
	requestPushPermissions,
	sendLogsToFirebase,
	updateCarsBookAttributes: (token: string) => setBookingAttribute('cars_book_token', token),
	updateFlightBookAttributes: (tiny: string) => setBookingAttribute('flights_book_tiny', tiny),
	updateFlightSearchAttributes,
	updateHotelSearchAttributes,
	updateHotelsBookAttributes: (tiny: string) => setBookingAttribute('hotels_book_tiny', tiny),
	updateUserAttributes,
	updateUserID,
};
