import { setErrorReporter } from '@/core/errors';
import { messaging } from '@/core/notifications/messaging';
import { updatePushToken } from '@/core/user/updatePushToken';
import type { PushMessage } from '@/platform/contracts/Notifications';
import { addDeeplinkEvent } from './addDeeplinkEvent';
import { carEvents } from './ecommerce/carEvents';
import { flightEvents } from './ecommerce/flightEvents';
import { hotelEvents } from './ecommerce/hotelEvents';
import { addEvent, addScreenshotTakenEvent, addShowScreenEvent, addTapButtonEvent } from './events';
import { handleError } from './handleError';
import { logStashForCurrentSession, sendLogsToFirebase } from './logs';
import {
	addLoginEvent,
	addSignUpEvent,
	setBookingAttribute,
	setUserAttribute,
	updateFlightSearchAttributes,
	updateHotelSearchAttributes,
	updateUserAttributes,
	updateUserID,
} from './userAttributes';

const carryOn = () => undefined;

/** Asks for push permission. Apple devices send their token to the backend even after a refusal. */
async function requestPushPermissions(): Promise<void> {
	await messaging().requestPermission().catch(carryOn);
	await messaging().registerDevice().catch(carryOn);
	try {
		const token = await messaging().getApnsToken();
		if (token) await updatePushToken(token);
	} catch (error) {
		handleError('requestPushPermissions.getAPNSToken', error);
	}
}

setErrorReporter(handleError);

/** All analytics and error reporting. No call throws or has to be awaited. */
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
	/** Calls the listener for each notification that is tapped while the app is in the background. */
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
