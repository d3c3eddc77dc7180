/*
 * Turns a saved card into a list entry with its icon, title, expiry date and a delete button. It
 * only reports the tap through `onDelete`; asking for confirmation and deleting are the caller's
 * work, and `isDeleting` comes back from there to show progress.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import type { PaymentMethod } from '@/booking/model/PaymentData';
import { getCardInfo } from '@/booking/ui/payment/cardInfo';
import { PaymentMethodItem } from '@/booking/ui/payment/PaymentMethodItem';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button } from '@/ui/buttons/Button';
import { Radius, Roles, themedStyle, useTheme } from '@/ui/theme/theme';

type Props = {
	item: PaymentMethod;
	isDeleting: boolean;
	/**
	 * Receives the whole card, not just an id.
	 */
	onDelete: (card: PaymentMethod) => void;
};

const texts = LocalizedStrings.profile.paymentMethods;

/** A saved card with a button to delete it. */
export function PaymentMethodListItem({ item, isDeleting, onDelete }: Props) {
	const styles = getStyles(useTheme());
	const { icon, cardTypeName, formattedCardName } = getCardInfo(item);
	// Month and year are joined as stored, so "04" and "27" read "04/27". `isDeleting` only dims
	// the button and adds a spinner; `PaymentMethods` blocks touches on the row meanwhile.
	return (
		<PaymentMethodItem
			badgeTitle={item.isPreferred ? texts.default : undefined}
			icon={icon}
			mode="list"
			subtitle={`${texts.expiration}: ${item.expiryMonth}/${item.expiryYear}`}
			title={cardTypeName + formattedCardName}
		>
			<Button
				onPress={() => onDelete(item)}
				style={[styles.delete, isDeleting && styles.deleting]}
				text={texts.delete}
				textStyle={styles.label}
			>
				{isDeleting && <ActivityIndicator color={styles.label.color} size={12} />}
			</Button>
		</PaymentMethodItem>
	);
}

/**
 * The spinner reads its colour from `label`, so it matches the button's text.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		delete: {
			backgroundColor: colors.danger,
			borderRadius: Radius.medium,
			minHeight: 30,
			minWidth: 64,
		},
		deleting: { opacity: 0.5 },
		label: { color: colors.textOnColor, fontSize: 12, paddingHorizontal: 8 },
	}),
);
