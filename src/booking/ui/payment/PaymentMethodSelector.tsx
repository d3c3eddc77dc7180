/*
 * Shows the current payment method as a button that opens a list of saved cards, travel credit and
 * a new card. The choice itself lives in the payment prop: picking an option reports changes
 * through onChange, and the new props then decide what is shown. On mounting, the preferred card
 * is selected if nothing has been decided, and the saved cards are read again.
 */
import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useUserCurrencyContext } from '@/contexts/session';
import { convertPrice } from '@/core/prices/convertPrice';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Radius, Roles, Space, themedStyle, useTheme } from '@/ui/theme/theme';
import { getCardId } from '../../data/paymentMethods';
import type { PaymentMethod } from '../../model/PaymentData';
import type { PaymentChoice } from '../../model/payment';
import { getCardInfo } from './cardInfo';
import { PaymentMethodItem } from './PaymentMethodItem';
import { type PaymentOption, showPaymentMethods } from './PaymentMethodsPopup';
import { displayError, usePaymentMethods } from './PaymentMethodsProvider';

type Props = {
	payment: PaymentChoice;
	balance: number;
	onChange: (changes: Partial<PaymentChoice>) => void;
};

const texts = LocalizedStrings.flights.booking.paymentInformation;

/** Selects a saved card, travel credit or a new card. */
export function PaymentMethodSelector({ payment, balance, onChange }: Props) {
	const styles = getStyles(useTheme());
	const { currency_code, currency_rate } = useUserCurrencyContext();
	const { data: cards, getAllPaymentMethods } = usePaymentMethods();
	const { affiliateMode, savedCard, paymentInformation } = payment;

	// A balance of 0 gives no badge.
	const credits = {
		...travelCredit,
		badgeTitle: balance
			? convertPrice(balance, { showCents: true }, currency_rate, currency_code)
			: undefined,
	};
	// The chosen card may have been deleted from the list.
	const chosen = affiliateMode ? credits : savedCard ? optionOf(savedCard) : newCard;

	// The empty code makes the user type it again, even after picking the same card.
	const chooseCard = (saved: PaymentMethod) =>
		onChange({
			affiliateMode: false,
			savedCard: { ...saved, id: getCardId(saved), securityCode: '' },
		});
	const choose = (id: string) => {
		const saved = cards.find((one) => getCardId(one) === id);
		if (saved) chooseCard(saved);
		else onChange({ affiliateMode: id === credits.id, savedCard: undefined });
	};

	// As an effect event, it reads the latest props without making the effect run again when they
	// change.
	const choosePreferred = useEffectEvent(() => {
		const preferred = cards.find(({ isPreferred }) => isPreferred);
		// A single typed value, such as a name, counts as a decision for a new card. Fields that
		// are undefined or empty don't.
		const isUndecided =
			!affiliateMode && !savedCard && !Object.values(paymentInformation ?? {}).some(Boolean);
		if (preferred && isUndecided) chooseCard(preferred);
	});
	useEffect(() => {
		choosePreferred();
		const reading = new AbortController();
		getAllPaymentMethods(reading.signal).catch((error) => {
			// An aborted reading was ended by the cleanup below, so its error isn't shown to the
			// user.
			if (!reading.signal.aborted) displayError(error);
		});
		return () => reading.abort();
	}, [getAllPaymentMethods]);

	return (
		<Pressable
			accessibilityRole="button"
			onPress={() =>
				showPaymentMethods({
					chosen: chosen.id,
					onDone: choose,
					options: [...cards.map(optionOf), credits, newCard],
				})
			}
			style={styles.field}
		>
			<PaymentMethodItem {...chosen}>
				<Picture size={18} source={Images.rewards.chartChevronDown} />
			</PaymentMethodItem>
		</Pressable>
	);
}

/**
 * The fixed ids share one list with those from getCardId. choose looks for a saved card first, so
 * neither id may equal a card's.
 */
const travelCredit: PaymentOption = {
	id: 'credits',
	icon: Images.rewards.summaryIcon1,
	title: texts.useCredits,
};

const newCard: PaymentOption = {
	id: 'new',
	icon: Images.accounts.creditCard,
	title: texts.newCard,
};

/**
 * Used for the list and for the selected card, so both look the same and their ids match in the
 * popup.
 */
function optionOf(card: PaymentMethod): PaymentOption {
	const { icon, formattedCardName } = getCardInfo(card);
	return {
		id: getCardId(card),
		icon,
		title: formattedCardName,
		badgeTitle: card.isPreferred ? LocalizedStrings.profile.paymentMethods.default : undefined,
	};
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		field: {
			borderColor: colors.line,
			borderRadius: Radius.medium,
			borderWidth: 1,
			marginBottom: Space.m,
			paddingHorizontal: Space.m,
		},
	}),
);
