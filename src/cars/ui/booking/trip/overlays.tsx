/*
 * Holds the two sheets that give more detail on a rental: the opening hours of a desk, and the
 * list of taxes and fees. Both only lay out what they are given and are closed by the same button
 * at their foot. The fees need the currency context around them, which the opener has to supply.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { Sheet } from '@/ui/popups/Sheet';
import { ChargeRow } from '@/ui/price/ChargeRow';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { Fee } from '../../../model/booking/RentalPrice';

const texts = LocalizedStrings.cars.booking.details;

interface HoursProps {
	/** One time range per line. */
	hoursOfOperation: string;
	/**
	 * Picks the title: 'dropoff' has its own, and 'pick-up' gets the other.
	 */
	type: 'pick-up' | 'dropoff';
}

/** The opening hours of a rental desk. */
export function HoursOfOperationOverlay({ hoursOfOperation, type }: HoursProps) {
	const styles = getStyles(useTheme());
	return (
		<Sheet
			foot={<EndButton text={LocalizedStrings.suggestions.modal.done} />}
			title={type === 'dropoff' ? texts.dropoffHoursOfOperation : texts.pickupHoursOfOperation}
		>
			<Text style={[styles.text, styles.body]}>{hoursOfOperation}</Text>
		</Sheet>
	);
}

interface FeesProps {
	fees: readonly Fee[];
	/**
	 * The expected sum of the fees. It is not shown itself, but tells a closing sum row from an
	 * ordinary fee.
	 */
	total?: number;
}

/** The taxes and fees of a rental. */
export function TaxesAndFeesOverlay({ fees, total }: FeesProps) {
	const styles = getStyles(useTheme());
	return (
		<Sheet foot={<EndButton text={LocalizedStrings.alerts.ok} />} title={texts.taxesAndFeesTitle}>
			<View style={styles.body}>
				<Text style={styles.text}>{texts.taxesAndFeesDescription}</Text>
				{fees.map((fee, place) => {
					// A row is highlighted as the sum only if it is the last one and also matches
					// the total. Rows of 10, 15 and 25 with a total of 25 highlight the third;
					// rows of 10 and 15 with a total of 30 highlight none. An earlier row that
					// happens to equal the total stays plain.
					const isSum = place === fees.length - 1 && fee.total === total;
					return (
						<ChargeRow
							// biome-ignore lint/suspicious/noArrayIndexKey: two fees may have one name
							key={place}
							look={isSum && styles.sum}
							price={fee.total}
							title={fee.title}
						/>
					);
				})}
			</View>
		</Sheet>
	);
}

/**
 * Closes the sheet through AlertHelper, so the overlays need no closing callback from whoever
 * opens them.
 */
const EndButton = ({ text }: { text: string }) => (
	<Button onPress={AlertHelper.dismiss} style={[ButtonShape.big, styles.end]} text={text} />
);

const styles = StyleSheet.create({ end: { margin: Space.m } });

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		body: { gap: Space.m, paddingBottom: Space.l, paddingHorizontal: Space.l },
		text: { ...Typography.body2, color: colors.text, lineHeight: 20 },
		sum: { color: colors.success, fontFamily: Fonts.bold, fontSize: 16 },
	}),
);
