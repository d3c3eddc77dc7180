import { digitsOf, holderNames } from '@/booking/model/cards';
import { type PaymentReport, welcomePayer } from '@/booking/model/payment';
import { Config } from '@/core/config/Config';
import { ticketName } from '@/core/text/ticketName';
import type { UserPreferences } from '@/core/user/UserPreferences';
import type { CarBookInfo } from './CarBookInfo';
import type { CarBookPostInfo } from './CarBookPostInfo';

/** The steps of a booking, in order. */
export type CollapseSectionType =
	'driver_information' | 'special_requests' | 'payment_information' | 'insurance';

/** The state of an open booking: the contract, and what the traveller has entered. */
export interface CarBookState {
	/** Absent until it has loaded. */
	bookInfo?: CarBookInfo;
	/** The driver and the special requests. */
	bookPostInfo: Omit<CarBookPostInfo, 'source' | 'book_token' | 'payment'>;
	/** The email address, typed a second time. */
	confirmationEmail: string;
	/** Contains the card: only for the booking request, never stored, cached or logged. */
	payment: Omit<PaymentReport, 'isValid'>;
	hasAgreedToTerms: boolean;
	sections: readonly CollapseSectionType[];
	openSection: CollapseSectionType;
	/** Special requests are optional, so the step is complete once it was open. */
	hasSeenSpecialRequests: boolean;
}

export function startCarBook(user?: UserPreferences | null): CarBookState {
	const sections = ['driver_information', 'special_requests', 'payment_information'] as const;
	const hasInsurance = Config.getBooleanValue('isCarsInsuranceEnabled');
	const state: CarBookState = {
		bookPostInfo: { marketing_selected: true, gps: 0, child_seats: {}, driver: {} },
		confirmationEmail: '',
		payment: { paymentInformation: {} },
		hasAgreedToTerms: false,
		sections: hasInsurance ? [...sections, 'insurance'] : sections,
		openSection: 'driver_information',
		hasSeenSpecialRequests: false,
	};
	return user ? welcomeUser(state, user) : state;
}

/** Fills in empty fields from the user's account. */
export function welcomeUser(state: CarBookState, user: UserPreferences): CarBookState {
	const { driver, email, phone_number, ...others } = state.bookPostInfo;
	const { first_name, last_name, phone } = user;
	return {
		...state,
		bookPostInfo: {
			...others,
			email: email || user.email || undefined,
			phone_number: phone_number || (phone ? String(phone) : undefined),
			driver: {
				...driver,
				first_name: driver.first_name || first_name || undefined,
				last_name: driver.last_name || last_name || undefined,
			},
		},
		payment: welcomePayer(state.payment, user),
	};
}

/** The driver's names as the contract will have them. */
export const driverNames = ({ driver }: CarBookState['bookPostInfo']) => ({
	first_name: ticketName(driver.first_name),
	last_name: ticketName(driver.last_name),
});

/** The booking request for the current state. */
export const bookPostInfoOf = ({
	bookInfo,
	bookPostInfo,
	payment,
}: CarBookState): CarBookPostInfo => ({
	...bookPostInfo,
	driver: { ...bookPostInfo.driver, ...driverNames(bookPostInfo) },
	source: 'ridevadir',
	book_token: bookInfo?.book_token,
	payment: paymentOf(payment),
});

function paymentOf({
	paymentInformation: card,
	billingAddressComponents,
}: CarBookState['payment']): CarBookPostInfo['payment'] {
	const { line_1, city, state, zipcode, country } = billingAddressComponents ?? {};
	const [first_name, ...otherNames] = holderNames(card.name);
	return {
		address: {
			line_1: line_1 || undefined,
			city: city || undefined,
			state: state || undefined,
			zipcode: zipcode || undefined,
			country: country || undefined,
		},
		card_number: digitsOf(card.cardNumber) || undefined,
		cvc_code: card.securityCode || undefined,
		expires: {
			month: card.expiryMonth ? card.expiryMonth.padStart(2, '0') : undefined,
			year: card.expiryYear?.slice(-2) || undefined,
		},
		first_name,
		last_name: otherNames.join(' ') || undefined,
	};
}
