/*
 * Lists the dates, room and costs of a stay on one card, in the order in which they lead to the
 * total. The amounts are drawn as given, with no sums made here, so the caller must pass figures
 * that agree. The fee paid at the hotel decides whether the total is split, and the row of taxes
 * can open an explanation.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Moment } from '@/ui/checkout/Moment';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { ChargeRow } from '@/ui/price/ChargeRow';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { HotelChargeBreakdown } from '../../model/HotelChargeBreakdown';

const texts = LocalizedStrings.hotel.booking;

type Props = HotelChargeBreakdown & {
	/** Rendered below the amounts. */
	children?: ReactNode;
};

/** The costs of a stay, line by line. */
export function HotelChargeSummary({ children, ...charges }: Props) {
	const styles = getStyles(useTheme());
	// Without a discount its row is missing; with one, a percentage of 10 adds "(10%)" to the
	// title, and none or 0 leaves the title bare. A property fee above 0 adds the amount due now,
	// the amount due at the hotel and a closing note around the total; at 0 the total stands
	// alone.
	const { discount, discountPercentOfSubtotal: percent, propertyFee } = charges;
	return (
		<View style={styles.card}>
			<View style={styles.row}>
				<Moment
					date={charges.checkinFormatted}
					time={charges.checkinTimeFormatted}
					title={texts.checkin}
				/>
				<Moment
					date={charges.checkoutFormatted}
					time={charges.checkoutTimeFormatted}
					title={texts.checkout}
				/>
			</View>
			<Text accessibilityRole="header" style={styles.room}>
				{charges.roomTypeDescription}
			</Text>
			<ChargeRow price={charges.nightly} title={texts.nightly} />
			<ChargeRow title={texts.roomNumber} value={`× ${charges.numRooms}`} />
			<ChargeRow title={texts.nightsNumber} value={`× ${charges.numNights}`} />
			<View style={styles.line} />
			<ChargeRow price={charges.subtotal} title={texts.subtotal} />
			<Taxes disclaimer={charges.disclaimer} price={charges.taxes} />
			{!!discount && (
				<ChargeRow
					look={styles.discount}
					price={discount}
					title={percent ? `${texts.promoCode} (${percent}%)` : texts.promoCode}
				/>
			)}
			<View style={styles.line} />
			{propertyFee > 0 && (
				<>
					<ChargeRow look={styles.due} price={charges.totalDueNow} title={texts.totalDueNow} />
					<View style={styles.line} />
					<ChargeRow price={propertyFee} title={texts.dueAtHotel} />
				</>
			)}
			<ChargeRow look={styles.due} price={charges.total} title={texts.totalCharges} />
			{propertyFee > 0 && <Text style={styles.note}>{texts.resortFeeInformation}</Text>}
			{children}
		</View>
	);
}

/** A tap shows the backend's explanation, if there is one. */
function Taxes({ price, disclaimer }: { price: number; disclaimer?: string }) {
	const title = texts.taxesAndFees;
	// The backend marks line breaks as #br#, so "City tax#br#Service fee" is shown on two lines. A
	// missing or empty disclaimer leaves the row without an action.
	const explain = (text: string) => AlertHelper.showInfo(title, text.replaceAll('#br#', '\n'));
	return (
		<ChargeRow
			onPress={disclaimer ? () => explain(disclaimer) : undefined}
			price={price}
			title={title}
		/>
	);
}

/**
 * The styles discount and due are handed to whole rows as their look; rows without one keep the
 * appearance of ChargeRow.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		card: {
			backgroundColor: colors.surface,
			borderRadius: Radius.large,
			gap: Space.m,
			marginBottom: Space.m,
			padding: Space.l,
		},
		row: { flexDirection: 'row', gap: Space.m },
		room: { ...Typography.heading, color: colors.text, fontFamily: Fonts.bold },
		discount: { color: colors.success, fontFamily: Fonts.medium },
		due: { fontFamily: Fonts.bold, fontSize: 16 },
		line: { backgroundColor: colors.line, height: 1 },
		note: { ...Typography.label, color: colors.mutedText },
	}),
);
