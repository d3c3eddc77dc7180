/*
 * Ends the checkout with the agreements, the book button and a note on any fee due at the hotel.
 * It holds no state: the checkout hook supplies the room, the state and the function that changes
 * it, and each toggle passes back one changed field. Price and permission to book are worked out
 * from that state on every render, so a toggle takes effect on the button at once.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Agreements } from '@/booking/ui/steps/Agreements';
import { BookButton } from '@/booking/ui/steps/BookButton';
import { useUserCurrencyContext } from '@/contexts/session';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Constants } from '@/core/constants/Constants';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import {
	DefaultPriceTextOptionsWithCents,
	PriceWithCurrencyText,
} from '@/ui/price/PriceWithCurrencyText';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { canBook, moneyOf } from '../../model/checkout/HotelCheckoutState';
import type { HotelCheckout } from './useHotelCheckout';

interface Props {
	checkout: HotelCheckout;
	onBook: () => void;
}

const texts = LocalizedStrings.hotel.booking;
const { toc, tocLink, privacyPolicyLink } = texts.paymentInformation;

/**
 * The sentence is built from the same words that the links name, so the two must change together.
 */
const terms = {
	terms: toc(tocLink, privacyPolicyLink),
	links: [
		{ words: tocLink, name: 'terms', path: Constants.URLS_HOTEL_TERMS },
		{ words: privacyPolicyLink, name: 'privacy', path: Constants.URLS_PRIVACY },
	],
};

/**
 * The value is sent as text, "true" or "false".
 */
const reportToggle = (event: string, isOn: boolean) =>
	AnalyticsHelper.addEvent(event, 'HotelsBook', { value: String(isOn) });

/** Agreements, book button, and the fee that is paid at the hotel. */
export function HotelCheckoutFoot({ checkout: { room, state, change }, onBook }: Props) {
	const styles = getStyles(useTheme());
	const { currency_code, currency_rate } = useUserCurrencyContext();
	// Depends on the promo in the state, so the button's price follows it. The property fee is
	// taken from the charges and shown apart, below the button.
	const { price, charges } = moneyOf(room.book, state.promo);
	const { hasAgreedToTerms, wantsMarketing, affiliateMode } = state;
	return (
		<View style={styles.foot}>
			<Agreements
				{...terms}
				hasAgreedToTerms={hasAgreedToTerms}
				onToggleMarketing={() => {
					// The state keeps its old value until the next render, so the new one is
					// computed for the report as well: switching on from false reports "true".
					reportToggle('toggle_marketing', !wantsMarketing);
					change({ wantsMarketing: !wantsMarketing });
				}}
				onToggleTerms={() => {
					// Reports and stores the same negated value, so the event matches what the box
					// shows next.
					reportToggle('toggle_terms', !hasAgreedToTerms);
					change({ hasAgreedToTerms: !hasAgreedToTerms });
				}}
				screen="HotelsBook"
				wantsMarketing={wantsMarketing}
			/>
			<BookButton
				affiliateMode={affiliateMode}
				currencyCode={currency_code}
				currencyRate={currency_rate}
				disabled={!canBook(state, room.book, currency_code)}
				onPress={onBook}
				price={price}
			/>
			{charges.propertyFee > 0 && (
				<>
					<PriceWithCurrencyText
						options={DefaultPriceTextOptionsWithCents}
						price={charges.propertyFee}
						style={styles.fee}
						transformPrice={texts.dueAtHotelWithPrice}
					/>
					<Text style={styles.note}>{texts.dueAtHotelNote}</Text>
				</>
			)}
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		foot: { gap: Space.m, marginBottom: Space.m },
		fee: { ...Typography.body, color: colors.text, textAlign: 'center' },
		note: { ...Typography.label, color: colors.mutedText, textAlign: 'center' },
	}),
);
