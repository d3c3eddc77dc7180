import { BackendRefusal } from '@/core/backend/ApiResponse';

/** Whether the backend's reason is about the card or the payment, such as "card_declined". */
export const isAboutCard = (reason = '') => /\b(card|payment)/i.test(reason);

/** Whether another card may solve the problem. */
export function isCardRefused(failure: unknown): boolean {
	if (failure instanceof BackendRefusal) {
		const { message, reason } = failure.reply;
		return isAboutCard(`${message} ${reason}`);
	}
	// Only errors of the payment service have this message. "Canceled" means that its sheet was
	// closed.
	const { localizedMessage, code } = Object(failure);
	return Boolean(localizedMessage) && code !== 'Canceled';
}
