import { StyleSheet, Text, View } from 'react-native';
import { BookButton } from '@/booking/ui/steps/BookButton';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Config } from '@/core/config/Config';
import { Constants } from '@/core/constants/Constants';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { GenericToggleSwitchForm } from '@/ui/forms/GenericToggleSwitchForm';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { Checkout } from '../../data/Checkout';
import type { CheckoutState } from '../../model/CheckoutState';
import { currencyOf, feeOf, totalOf } from '../../model/charges';
import { canBook } from '../../model/steps';
import { showMissingAnswers } from './useBooking';

interface Props {
	checkout: Checkout;
	state: CheckoutState;
	onBook: () => void;
}

const texts = LocalizedStrings.flights.booking.paymentInformation;

/** What the traveller agrees to, and the button that books. */
export function BookingControls({ checkout, state, onBook }: Props) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.controls}>
			<View style={styles.switches}>
				<GenericToggleSwitchForm
					hasAgreed={state.hasAgreedToTerms}
					onToggle={() => {
						if (!checkout.toggleTerms()) showMissingAnswers();
					}}
					testID={TestIDGenerator.FlightsBook.termsToggle}
					{...termsText()}
				/>
				<GenericToggleSwitchForm
					hasAgreed={state.wantsMarketing}
					onToggle={() => checkout.toggleMarketing()}
					testID={TestIDGenerator.FlightsBook.marketingToggle}
					text={texts.marketing}
				/>
			</View>
			<BookButton
				affiliateMode={state.affiliateMode}
				currencyCode={currencyOf(state)}
				currencyRate={1}
				disabled={!canBook(state)}
				onPress={onBook}
				price={totalOf(state)}
				showServiceFeeNotice={(feeOf(state)?.amount ?? 0) > 0}
			/>
		</View>
	);
}

/** In which currency the card is charged. */
export function CurrencyNote({ currency }: { currency: string }) {
	return (
		<Text style={getStyles(useTheme()).note}>
			{LocalizedStrings.flights.booking.currencyNote(currency)}
		</Text>
	);
}

function termsText() {
	const { tocLink, privacyPolicyLink, tarvolinGuaranteeLink } = texts;
	const open = (name: string, path: string) => () => {
		AnalyticsHelper.addTapButtonEvent(name, 'FlightsBook');
		InAppBrowser.openBackendUrl(path);
	};
	const hasGuarantee = Config.getBooleanValue('isGuaranteeBannerEnabled');
	return {
		text: hasGuarantee
			? texts.toc2(tocLink, privacyPolicyLink, tarvolinGuaranteeLink)
			: texts.toc(tocLink, privacyPolicyLink),
		linkText: [tocLink, privacyPolicyLink, tarvolinGuaranteeLink],
		onLinkTap: {
			[tocLink]: open('terms', Constants.URLS_TERMS_GENERAL),
			[privacyPolicyLink]: open('privacy', Constants.URLS_PRIVACY),
			[tarvolinGuaranteeLink]: open('guarantee', Constants.URLS_GUARANTEE_TERMS),
		},
	};
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		controls: { gap: Space.m },
		/** Each takes taps above and below itself. */
		switches: { gap: Space.l, paddingVertical: Space.s },
		note: { ...Typography.label, color: colors.mutedText, textAlign: 'center' },
	}),
);
