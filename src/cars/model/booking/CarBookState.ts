import { digitsOf } from '@/booking/model/cards';
import { type PaymentReport, welcomePayer } from '@/booking/model/payment';
import { Config } from '@/core/config/Config';
import type { UserPreferences } from '@/core/user/UserPreferences';
import type { CarBookInfo } from './CarBookInfo';
import type { CarBookPostInfo } from './CarBookPostInfo';

/** The steps of a booking, in their order. */
export type CollapseSectionType =
	'driver_information' | 'special_requests' | 'payment_information' | 'insurance';

/** An open booking: what it books, and what the traveller has chosen and typed so far. */
export interface CarBookState {
	/** Absent until it has loaded. */
	bookInfo?: CarBookInfo;
	/** What the request says of driver and wishes. */
	bookPostInfo: Omit<CarBookPostInfo, 'source' | 'book_token' | 'payment'>;
	/** The typed address once more. */
	confirmationEmail: string;
	/** Holds the card, which goes from here into the booking request only: no device, cache or log keeps it. */
	payment: Omit<PaymentReport, 'isValid'>;
	hasAgreedToTerms: boolean;
	sections: readonly CollapseSectionType[];
	openSection: CollapseSectionType;
	/** Nobody has to ask for anything: to have seen the step is enough. */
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

/** Fills in what an account tells, where nothing is yet. */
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

/** What the backend gets when the traveller books. */
export const bookPostInfoOf = ({
	bookInfo,
	bookPostInfo,
	payment,
}: CarBookState): CarBookPostInfo => ({
	...bookPostInfo,
	source: 'ridevadir',
	book_token: bookInfo?.book_token,
	payment: paymentOf(payment),
});

function paymentOf({
	paymentInformation: card,
	billingAddressComponents,
}: CarBookState['payment']): CarBookPostInfo['payment'] {
	const { line_1, city, state, zipcode, country } = billingAddressComponents ?? {};
	const [first_name, ...otherNames] = (card.name ?? '').trim().split(/\s+/);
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
			month: card.expiryMonth || undefined,
			year: card.expiryYear?.slice(-2) || undefined,
		},
		first_name: first_name || undefined,
		last_name: otherNames.join(' ') || undefined,
	};
}
