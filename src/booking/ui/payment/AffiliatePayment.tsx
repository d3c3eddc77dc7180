/*
 * Shows the user's travel credit with one message about whether it can pay for the booking.
 * `findMessage` chooses the message from the props and the session's currency, and the component
 * highlights its `strong` part. The balance below is formatted in that currency, with the cents
 * from `centsOf` in smaller type.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useUserCurrencyContext } from '@/contexts/session';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { convertPrice } from '@/core/prices/convertPrice';
import { exact } from '@/core/prices/exact';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Highlighter } from '@/ui/text/Highlighter';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { takesCredit } from '../../model/payment';

type Props = {
	/**
	 * Compared with `price` as it is, so both have to be in the same currency. `currency_rate` is
	 * applied only for display.
	 */
	balance: number;
	price: number;
	isSignedIn: boolean;
	onSignIn: () => void;
	showTitle?: boolean;
	/**
	 * Replaces the standard text for a balance below the price.
	 */
	notEnoughText?: string;
	/** Whether this booking can be paid with credit. If not, `rewardsMessage` says why. */
	rewardsEnabled?: boolean;
	rewardsMessage?: string;
};

const texts = LocalizedStrings.flights.booking.paymentInformation.affiliate;

/** The travel credit, and whether it is enough for the booking. */
export function AffiliatePayment({ showTitle = true, ...credit }: Props) {
	const styles = getStyles(useTheme());
	const { currency_code, currency_rate } = useUserCurrencyContext();
	// The balance is shown without cents here, since `centsOf` adds them: 12.05 becomes 1205, and
	// the remainder by 100 is 5, written as "05". The accessibility label has the full amount in
	// one piece.
	const format = (amount: number, showCents = true) =>
		convertPrice(amount, { showCents }, currency_rate, currency_code);
	const { balance, price } = credit;
	const { text, strong = '', onPress } = findMessage(credit, currency_code, format);
	// Depends on the amounts alone, so the balance can have this colour while the message asks for
	// a sign-in.
	const color = balance >= price && styles.enough;
	return (
		<View style={styles.panel}>
			{showTitle && <Text style={styles.title}>{texts.title}</Text>}
			<View style={styles.note}>
				<Picture size={20} source={Images.flights.info} />
				<Highlighter
					accessibilityRole={onPress && 'link'}
					highlightStyle={[styles.strong, onPress && styles.link]}
					onPress={onPress}
					searchWords={[strong]}
					style={styles.message}
					textToHighlight={text}
				/>
			</View>
			<Text style={styles.caption}>{texts.header.balance}</Text>
			<Text accessibilityLabel={format(balance)} style={[styles.balance, color]}>
				{format(balance, false)}
				<Text style={[styles.cents, color]}>{centsOf(balance * currency_rate)}</Text>
			</Text>
		</View>
	);
}

/** The cents of an amount, as two digits after its whole units. */
const centsOf = (amount: number) =>
	new Intl.NumberFormat(DeviceProfile.currentLocale, { minimumIntegerDigits: 2 }).format(
		Math.trunc(exact(amount * 100, 2)) % 100,
	);

/**
 * `strong` has to occur in `text` as written, or there is nothing to highlight. With `onPress` the
 * message becomes a link.
 */
type Message = { text: string; strong?: string; onPress?: () => void };

/** The most important message. `format` formats an amount in the currency of the code. */
function findMessage(
	{ balance, price, isSignedIn, onSignIn, ...booking }: Omit<Props, 'showTitle'>,
	currencyCode: string,
	format: (amount: number) => string,
): Message {
	// The first case that applies wins, so the order matters: a signed-out user with a balance of
	// 0 is asked to sign in, not told that the credit is too low.
	const { note } = texts;
	// Only an explicit `false` counts; if the prop is left out, credit is allowed.
	if (booking.rewardsEnabled === false) {
		// An empty message also falls back to the standard text, unlike `notEnoughText` below,
		// which is replaced only if it is missing.
		return { text: booking.rewardsMessage || note.rewardsDisabled };
	}
	if (!isSignedIn) return { text: note.signinText, strong: note.signin, onPress: onSignIn };
	if (!takesCredit(currencyCode)) {
		return { text: note.unavailableCurrency(currencyCode), strong: currencyCode };
	}
	if (balance < price) return { text: booking.notEnoughText ?? note.notEnough };
	// Not negative, since a lower balance has returned above. A balance of 50 and a price of 30
	// leave 20, which `format` then converts.
	const rest = format(balance - price);
	return { text: note.balance(rest), strong: rest };
}

/**
 * `enough` and `link` only set a colour and come later in their style arrays, so they override the
 * colour of the base style.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		panel: { marginBottom: Space.m },
		title: { ...Typography.heading, color: colors.text, marginBottom: Space.s },
		note: {
			alignItems: 'center',
			borderColor: colors.line,
			borderRadius: Radius.medium,
			borderWidth: 1,
			flexDirection: 'row',
			gap: Space.s,
			marginBottom: Space.m,
			padding: Space.m,
		},
		message: { ...Typography.body2, color: colors.text, flex: 1 },
		strong: { fontFamily: Fonts.bold },
		link: { color: colors.accent },
		caption: { ...Typography.label, color: colors.mutedText },
		balance: { ...Typography.price, color: colors.text },
		cents: { fontSize: 12 },
		enough: { color: colors.success },
	}),
);
