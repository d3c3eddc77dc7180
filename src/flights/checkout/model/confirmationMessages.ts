/*
 * Builds the sentences shown after a booking, one list for issued tickets and one for pending
 * ones. Each list starts from fixed places for the mail, the booking number and the closing words;
 * a sentence that doesn't apply is an empty string and is filtered out at the end.
 */
import { isTarvPartner } from '@/core/text/text';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { freeCancellation } from './airlineNotes';
import type { FlightReservation } from './FlightReservation';

const { description, pendingDescription } = LocalizedStrings.flights.booking.confirmation;

/** The notes about an issued ticket, one per sentence. */
export function confirmationMessages(reservation: FlightReservation): string[] {
	const { record_locator, refund } = reservation;
	// Looks up the sentence by the result of `freeCancellation`, so the keys must match its
	// possible results. "never" gives an empty string, which the filter drops.
	const cancellation = {
		never: '',
		midnight: description.refund.today,
		'24 hours': description.refund.other('24'),
	}[freeCancellation(refund)];
	return [
		mailMessage(reservation),
		record_locator ? description.locator(record_locator) : '',
		cancellation,
		description.end,
	].filter(Boolean);
}

function mailMessage({ partner, support_number: phone }: FlightReservation) {
	const texts = description.partner;
	if (!partner) return phone ? texts.defaultPhone(phone) : texts.default;
	// Checked before the phone number is used, so such a partner is never named and its number
	// isn't shown.
	if (isTarvPartner(partner)) return texts.tarv;
	return phone ? texts.partnerPhone(partner, phone) : texts.partner(partner);
}

/** The notes about a ticket that is still to be issued. */
export function pendingConfirmationMessages(reservation: FlightReservation): string[] {
	const { reference } = reservation;
	return [
		pendingDescription.start,
		pendingMailMessage(reservation),
		reference ? pendingDescription.locator(reference) : '',
		pendingDescription.end,
	].filter(Boolean);
}

function pendingMailMessage({ partner, support_number: phone }: FlightReservation) {
	const texts = pendingDescription.partner;
	// A missing partner gets the same text as one that `isTarvPartner` recognizes, and a phone
	// number without a partner is ignored. Issued tickets have separate texts for these cases.
	if (!partner || isTarvPartner(partner)) return texts.tarv;
	return phone ? texts.partnerPhone(partner, phone) : texts.partner(partner);
}
