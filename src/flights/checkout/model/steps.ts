import { lacksAddressParts, takesCredit } from '@/booking/model/payment';
import { stepAt } from '@/booking/model/steps';
import { type CheckoutState, type CollapseSection, CollapseSections } from './CheckoutState';
import { hasProtection, isProtectionAnswered } from './protection';

/** The steps that apply, in order. */
export const availableSections = (state: CheckoutState) =>
	CollapseSections.filter((section) => applies(section, state));

function applies(section: CollapseSection, state: CheckoutState): boolean {
	switch (section) {
		case 'fare_classes':
			return state.details.fares.length > 0;
		case 'seat_selection':
			return state.hasSeats;
		case 'trip_protection':
			return (
				!state.affiliateMode &&
				state.payment.isValid &&
				hasProtection(state.protection, state.details.misc.credits)
			);
		default:
			return true;
	}
}

/** Trip protection never shows as complete; its questions are checked when the traveller books. */
function isComplete(section: CollapseSection, state: CheckoutState): boolean {
	switch (section) {
		case 'fare_classes':
			return true;
		case 'payment_information':
			return state.affiliateMode || state.payment.isValid;
		case 'trip_protection':
			return false;
		default:
			return state.travelers !== undefined;
	}
}

/** The data that `CollapseSection` shows for a step. */
export function stepOf(section: CollapseSection, state: CheckoutState) {
	const available = availableSections(state);
	const openStep = available.indexOf(state.openSection);
	return stepAt(available, section, openStep, isComplete(section, state));
}

export const isLastStepOpen = (state: CheckoutState) =>
	availableSections(state).at(-1) === state.openSection;

/** If the open step no longer applies, opens the next one, or else the last. */
export function settleOpenSection(state: CheckoutState): CheckoutState {
	const available = availableSections(state);
	if (available.includes(state.openSection)) return state;
	const place = CollapseSections.indexOf(state.openSection);
	const next = available.find((section) => CollapseSections.indexOf(section) > place);
	return { ...state, openSection: next ?? 'payment_information' };
}

/** Whether questions about add-ons have to be answered before booking. */
export const lacksAnswers = (state: CheckoutState) =>
	!state.affiliateMode && !isProtectionAnswered(state.protection);

/** Whether everything needed for the booking is there, except the answers about add-ons. */
export function canBook(state: CheckoutState): boolean {
	const { rewards, chargeData } = state.details.misc;
	return (
		state.hasAgreedToTerms &&
		state.travelers !== undefined &&
		state.payment.isValid &&
		!lacksAddressParts(state.payment) &&
		(!state.affiliateMode || (rewards.enabled && takesCredit(chargeData.currency.currency_code)))
	);
}
