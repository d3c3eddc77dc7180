import { BackendRefusal } from '@/core/backend/ApiResponse';

/** Whether what the backend gives as a reason is about the card or its payment: "card_declined". */
export const isAboutCard = (reason = '') => /\b(card|payment)/i.test(reason);

/** Whether another card may help after this failure. */
export function isCardRefused(failure: unknown): boolean {
	if (failure instanceof BackendRefusal) {
		const { message, reason } = failure.reply;
		return isAboutCard(`${message} ${reason}`);
	}
	// Only the payment service words its failures for the traveller, also that its sheet was closed.
	const { localizedMessage, code } = Object(failure);
	return Boolean(localizedMessage) && code !== 'Canceled';
}
