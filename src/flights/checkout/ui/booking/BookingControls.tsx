/*
 * Shows the consent switches and the book button, both driven by `state`. Toggles go to the
 * checkout object, and the tap on the button goes to `onBook`, so nothing is stored here.
 * `canBook` decides whether the button is enabled. A missing fee counts as 0, and the service fee
 * notice needs an amount above 0.
 */
import { StyleSheet, View } from 'react-native';
import { Agreements } from '@/booking/ui/steps/Agreements';
import { BookButton } from '@/booking/ui/steps/BookButton';
import { Constants } from '@/core/constants/Constants';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Space } from '@/ui/theme/theme';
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

/** The agreements and the book button. */
export function BookingControls({ checkout, state, onBook }: Props) {
	return (
		<View style={styles.controls}>
			<Agreements
				hasAgreedToTerms={state.hasAgreedToTerms}
				onToggleMarketing={() => checkout.toggleMarketing()}
				onToggleTerms={() => {
					// `toggleTerms` reports by its result whether the switch was accepted. On a
					// refusal the traveller gets the same message as `book` shows for missing
					// answers.
					if (!checkout.toggleTerms()) showMissingAnswers();
				}}
				screen="FlightsBook"
				wantsMarketing={state.wantsMarketing}
				{...termsToAgree(checkout.offers.guarantee)}
			/>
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

/**
 * Picks the sentence by whether the offer has a guarantee: with one, `toc2` gets three link texts,
 * without it `toc` gets two. The words in `links` are the same strings as those put into the
 * sentence, so the two have to change together.
 */
function termsToAgree(hasGuarantee: boolean) {
	const { tocLink, privacyPolicyLink, tarvolinGuaranteeLink } = texts;
	return {
		terms: hasGuarantee
			? texts.toc2(tocLink, privacyPolicyLink, tarvolinGuaranteeLink)
			: texts.toc(tocLink, privacyPolicyLink),
		links: [
			{ words: tocLink, name: 'terms', path: Constants.URLS_TERMS_GENERAL },
			{ words: privacyPolicyLink, name: 'privacy', path: Constants.URLS_PRIVACY },
			{ words: tarvolinGuaranteeLink, name: 'guarantee', path: Constants.URLS_GUARANTEE_TERMS },
		],
	};
}

const styles = StyleSheet.create({ controls: { gap: Space.m } });
