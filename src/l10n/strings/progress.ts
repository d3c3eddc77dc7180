/*
 * Holds the progress message for booking flights, looked up once at load.
 */
import { Localization } from '../Localization';

const { t } = Localization;

export const progress = {
	bookingFlights: t('progress_booking_flights'),
};
