/*
 * Keeps saved cards in memory behind the interface that the card store uses for the backend. Each
 * created API starts from the same samples and holds its own list in a closure. Changes replace
 * that list instead of editing it, so the samples stay intact for the next instance. A change
 * takes effect at once; only the reply about it passes through `delay(500)`.
 */
import { delay } from '@/core/delay';
import { uuidv4 } from '@/core/text/text';
import type { PaymentMethod } from '../model/PaymentData';
import type { PaymentMethodsAPI, PaymentMethodsReply } from './paymentMethods';

const samples: readonly PaymentMethod[] = [
	{
		id: '1',
		cardType: 'VISA',
		cardNumber: '4242',
		name: 'Robin Traveler',
		expiryMonth: '01',
		expiryYear: '2025',
		isPreferred: true,
		address: { formatted_address: '12 Harbor Street, Portland, ME, 04101, US' },
		addressComponents: { line_1: '12 Harbor Street', city: 'Portland', country: 'US' },
	},
	{
		id: '2',
		cardType: 'MASTER_CARD',
		cardNumber: '1042',
		name: 'Robin Traveler',
		expiryMonth: '03',
		expiryYear: '2024',
		isPreferred: false,
		address: { formatted_address: '80 Lake Road, Madison, WI, 53703, US' },
	},
	{
		id: '3',
		cardType: 'AMERICAN_EXPRESS',
		cardNumber: '6961',
		name: 'Robin Traveler',
		expiryMonth: '02',
		expiryYear: '2028',
		isPreferred: false,
		address: { formatted_address: '5 Orchard Lane, Boulder, CO, 80302, US' },
	},
];

/** Sample cards until the backend stores some. Changes are lost after a restart. */
export function createFakePaymentMethodAPI(): PaymentMethodsAPI {
	let cards = samples;
	const answer = (reply: PaymentMethodsReply) => Promise.resolve(reply).then(delay(500));
	/** Only one card can be preferred. */
	const makeRoomFor = ({ isPreferred }: PaymentMethod) =>
		isPreferred ? cards.map((card) => ({ ...card, isPreferred: false })) : cards;

	return {
		// The copy keeps callers from editing the list through the reply. It also drops undefined
		// fields, such as a cleared `cardType`.
		fetchAllPaymentMethods: () =>
			answer({ success: true, items: JSON.parse(JSON.stringify(cards)) }),

		createPaymentMethod(card) {
			// The new id comes last in the spread, because an unsaved card may bring an empty one.
			cards = [...makeRoomFor(card), { ...card, id: uuidv4() }];
			return answer({ success: true });
		},

		updatePaymentMethod(update) {
			const stored = cards.find(({ id }) => id === update.id);
			// An unknown id gives a resolved reply with `success: false`, not a rejected promise.
			if (!stored) {
				return answer({ success: false, message: `Item with id=${update.id} does not exist` });
			}
			// A new number may belong to another brand.
			const cardType = update.cardNumber === stored.cardNumber ? stored.cardType : undefined;
			// The preferred flag is first cleared on all cards, then `update` sets it again on its
			// own. `cardType` comes last, so that undefined also replaces the brand that `update`
			// carries.
			cards = makeRoomFor(update).map((card) =>
				card.id === update.id ? { ...card, ...update, cardType } : card,
			);
			return answer({ success: true });
		},

		deletePaymentMethod({ id }) {
			cards = cards.filter((card) => card.id !== id);
			return answer({ success: true });
		},
	};
}
