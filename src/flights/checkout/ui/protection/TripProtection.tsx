/*
 * Stacks up to three blocks: the insurer's page, the baggage service and the benefits of the
 * service fee. The model decides from the protection state which offers exist, and this component
 * only arranges them. Answers leave through the callbacks and return as new props, so nothing is
 * stored here.
 */
import { StyleSheet, View } from 'react-native';
import { Roles, Space, themedStyle, useTheme } from '@/ui/theme/theme';
import { type ProtectionState, protectionOffers } from '../../model/protection';
import { BaggageService } from './BaggageService';
import { InsurerPage } from './InsurerPage';
import { TarvolinBenefitsAddOnsInfo } from './TarvolinBenefitsAddOnsInfo';

type Props = {
	protection: ProtectionState;
	/** The number of passengers with a seat. */
	passengers: number;
	/** Travel credit earned by the booking. */
	credits: number;
	isHiddenCity: boolean;
	onAnswerInsurance: (isWanted: boolean) => void;
	onAnswerBaggage: (isWanted: boolean) => void;
	/** Called if the insurer's page sends no message for 3 seconds. */
	onPageFailure: () => void;
};

/** The add-ons that protect the trip. */
export function TripProtection({
	protection,
	passengers,
	credits,
	isHiddenCity,
	onAnswerInsurance,
	onAnswerBaggage,
	onPageFailure,
}: Props) {
	const styles = getStyles(useTheme());
	const { insurerPage, baggageProduct } = protectionOffers(protection);
	// The benefits don't depend on the offers and can be the only block. They are left out if the
	// booking earns no credit.
	const hasBenefits = credits > 0;
	// A divider is drawn only between two visible blocks. All three blocks need two dividers,
	// while the insurer's page with the benefits needs one, which comes from the second condition.
	return (
		<View style={styles.offers}>
			{insurerPage && (
				<InsurerPage
					html={insurerPage}
					isWanted={protection.wantsInsurance}
					onAnswer={onAnswerInsurance}
					onFailure={onPageFailure}
				/>
			)}
			{insurerPage && baggageProduct && <View style={styles.divider} />}
			{baggageProduct && (
				<BaggageService
					isWanted={protection.wantsBaggageService}
					onAnswer={onAnswerBaggage}
					passengers={passengers}
					product={baggageProduct}
				/>
			)}
			{(insurerPage || baggageProduct) && hasBenefits && <View style={styles.divider} />}
			{hasBenefits && (
				<TarvolinBenefitsAddOnsInfo isHiddenCity={isHiddenCity} rewardsAmount={credits} />
			)}
		</View>
	);
}

const getStyles = themedStyle(Roles, ({ line }) =>
	StyleSheet.create({
		offers: { gap: Space.m },
		divider: { backgroundColor: line, height: StyleSheet.hairlineWidth },
	}),
);
