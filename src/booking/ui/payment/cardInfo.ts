/*
 * Turns a card into the name, icon and short number that screens display.
 */
import { Images } from '@/ui/images/Images';
import type { PictureSource } from '@/ui/images/PictureSource';
import { getCardType, getCardTypeName } from '../../model/cards';
import type { CardType, PaymentMethod } from '../../model/PaymentData';

const { americanExpress, discover, mastercard, visa } = Images.accounts.paymentTypes;

const icons: Record<CardType, PictureSource> = {
	AMERICAN_EXPRESS: americanExpress,
	DISCOVER: discover,
	MASTER_CARD: mastercard,
	VISA: visa,
};

/** A description of the card without its full number. */
export function getCardInfo({ cardNumber, cardType = getCardType(cardNumber) }: PaymentMethod) {
	// A number ending in 4242 becomes "····4242". The type is derived from the number only if
	// `cardType` is undefined; without a known type, the generic icon is used.
	return {
		cardTypeName: getCardTypeName(cardType),
		icon: cardType ? icons[cardType] : Images.accounts.creditCard,
		formattedCardName: `····${cardNumber.slice(-4)}`,
	};
}
