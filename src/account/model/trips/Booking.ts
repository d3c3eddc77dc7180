import { fieldsOf, flagOf, listOf, numberOf } from '@/core/backend/sentValues';
import { Config } from '@/core/config/Config';
import { dayjs } from '@/core/dates/dayjs';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';

/** Optional fields of a booking. */
type Texts = Partial<
	Record<
		| 'create_at'
		// "YYYY-MM-DD", like all dates except `create_at`: the first and the last day of the trip.
		| 'when'
		| 'whenBack'
		| 'check_in'
		| 'check_out'
		| 'infoMain'
		// For a rental car: the city.
		| 'infoSub1'
		// In US dollars.
		| 'cost'
		| 'locator'
		| 'reference'
		| 'hotel_id'
		| 'tiny'
		| 'email'
		// URL of the booking's web page.
		| 'url'
		| 'image'
		// An airport code of the city to show a picture of.
		| 'imageCity',
		string
	>
>;

export type Booking = Texts & {
	type: 'flight' | 'hotel' | 'car' | 'other';
	/** The address used for the booking. With `code`, it identifies the booking. */
	email: string;
	/**
	 * The record locator of a flight, or the reference of a hotel or a car. Empty while a ticket is
	 * pending.
	 */
	code: string;
	/** Whether the app has all that its own confirmation needs. Otherwise there is a web page. */
	isComplete: boolean;
	/** Whether the trip is over. Only the backend knows this. */
	isPast: boolean;
};

/** Ordered by the backend's numbers for them, from 0. */
const kinds = [
	{ type: 'flight', code: 'locator', needs: ['email', 'locator', 'infoMain'] },
	{ type: 'hotel', code: 'reference', needs: ['email', 'reference', 'infoMain', 'hotel_id'] },
	{ type: 'car', code: 'reference', needs: ['email', 'reference'] },
] as const;

/**
 * The bookings that the app or a web page can show, latest first. Those without a date come last.
 */
export function readBookings(sent: unknown): Booking[] {
	const bookings = listOf(sent).flatMap((entry) => readBooking(entry) ?? []);
	const time = ({ create_at }: Booking) => (create_at && dayjs(create_at).valueOf()) || 0;
	return bookings.sort((one, other) => time(other) - time(one));
}

function readBooking(sent: unknown): Booking | undefined {
	const fields = fieldsOf(sent);
	const texts: Texts = Object.fromEntries(
		Object.entries(fields).flatMap(([name, value]) =>
			typeof value === 'string' || typeof value === 'number' ? [[name, String(value)]] : [],
		),
	);
	const kind = kinds.find((_, number) => number === numberOf(fields.type));
	const isComplete = kind?.needs.every((name) => texts[name] !== undefined) ?? false;
	if (!isComplete && !texts.url) return undefined;
	return {
		...texts,
		type: kind?.type ?? 'other',
		email: texts.email ?? '',
		code: texts[kind?.code ?? 'reference'] ?? '',
		isComplete,
		isPast: flagOf(fields.urlExpired) ?? false,
	};
}

export type BookingSection = 'current' | 'past';

/** The sections that aren't empty, each followed by its bookings. */
export function rowsOf(bookings: readonly Booking[]) {
	const section = (key: BookingSection) => {
		const own = bookings.filter(({ isPast }) => isPast === (key === 'past'));
		return own.length > 0 ? [{ section: key, count: own.length }, ...own] : [];
	};
	return [...section('current'), ...section('past')];
}

/** The destination of "New York - Chicago - Denver" is "Denver". */
const destinationOf = ({ infoMain = '' }: Booking) => infoMain.split(' - ').at(-1);

const isOn = Config.getBooleanValue;

/** Where to show a booking: in the app's confirmation, or else on its web page, if it has one. */
export function whereToShow(booking: Booking) {
	const { email, code, infoMain, infoSub1, url } = booking;
	const type = booking.isComplete ? booking.type : 'other';
	const number = Number.parseInt(code, 10);
	if (type === 'hotel' && isOn('isHotelCheckoutEnabled') && !Number.isNaN(number)) {
		return {
			name: 'HotelBookConfirmation',
			params: {
				email,
				booking_id: number,
				hotelName: infoMain,
				checkin: booking.check_in,
				checkout: booking.check_out,
			},
		} as const;
	}
	if (type === 'flight' && isOn('isFlightsConfirmationEnabled') && email && code) {
		const headerTitle = destinationOf(booking);
		const params = { email, locator: code, locatorUrl: url, headerTitle };
		return { name: 'FlightConfirmation', params } as const;
	}
	if (type === 'car' && isOn('isNewCarsIntegrationEnabled')) {
		const { bookingConfirmation2 } = LocalizedStrings.cars.booking.header.title;
		const subtitle = infoSub1 ? bookingConfirmation2(infoSub1) : infoMain;
		return { name: 'CarsBookConfirmation', params: { email, reference: code, subtitle } } as const;
	}
	return url ? ({ name: 'web', url } as const) : undefined;
}
