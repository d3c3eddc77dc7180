/*
 * Decides which steps of a booking are complete, how they are displayed and whether the booking
 * can be made. The answers are computed afresh from `CarBookState` and the account's email
 * address, so a step becomes incomplete again as soon as its data do. `isComplete` is the common
 * base: `stepOf` asks it about one section, `canBook` about all that the state lists.
 */
import { stateFieldOf } from '@/booking/model/addressFields';
import { isValidCard } from '@/booking/model/cards';
import { stepAt } from '@/booking/model/steps';
import { basicPhoneNumberValidator, emailValidator, nameValidator } from '@/core/text/validators';
import type { CarBookState, CollapseSectionType } from './CarBookState';

/** An email address has to be typed twice unless it is the account's. */
export const asksForConfirmation = (email?: string, accountEmail?: string) =>
	email !== undefined && email !== accountEmail;

function isDriverComplete(
	{ bookPostInfo, confirmationEmail }: CarBookState,
	accountEmail?: string,
): boolean {
	const { driver, email, phone_number = '' } = bookPostInfo;
	// Two undefined addresses are equal and satisfy the last condition, so a missing email address
	// has to be caught by `emailValidator`.
	return (
		nameValidator(driver.first_name ?? '') &&
		nameValidator(driver.last_name ?? '') &&
		Boolean(driver.birthday) &&
		emailValidator(email, false) &&
		basicPhoneNumberValidator(phone_number) &&
		(email === confirmationEmail || !asksForConfirmation(email, accountEmail))
	);
}

function isPaymentComplete({ bookInfo, payment }: CarBookState): boolean {
	// Without a contract the step stays incomplete. If the contract needs no card, neither card
	// nor billing address is checked.
	if (!bookInfo?.price.cc_required) return bookInfo !== undefined;
	const { line_1, city, state, zipcode, country } = payment.billingAddressComponents ?? {};
	return (
		Boolean(line_1 && city) &&
		country?.length === 2 &&
		// Most countries have no states, and some have no postal codes.
		(!stateFieldOf(country) || Boolean(state && zipcode)) &&
		isValidCard(payment.paymentInformation)
	);
}

function isComplete(section: CollapseSectionType, state: CarBookState, accountEmail?: string) {
	switch (section) {
		case 'driver_information':
			return isDriverComplete(state, accountEmail);
		case 'special_requests':
			return state.hasSeenSpecialRequests;
		case 'payment_information':
			return isPaymentComplete(state);
		case 'insurance':
			// Insurance never holds up a booking.
			return true;
	}
}

/** The data that `CollapseSection` shows for a step. Steps after the open one look unfinished. */
export function stepOf(section: CollapseSectionType, state: CarBookState, accountEmail?: string) {
	const { sections, openSection } = state;
	const openStep = sections.indexOf(openSection);
	const step = stepAt(sections, section, openStep, isComplete(section, state, accountEmail));
	return step.index > openStep ? { ...step, displayState: 'inactive' as const } : step;
}

export const isLastStepOpen = ({ sections, openSection }: CarBookState) =>
	sections.at(-1) === openSection;

/**
 * Looks at the data and not at the open step, so an earlier section that became incomplete blocks
 * the booking again.
 */
export const canBook = (state: CarBookState, accountEmail?: string) =>
	state.hasAgreedToTerms &&
	state.sections.every((section) => isComplete(section, state, accountEmail));
