/*
 * Opens a sheet that lists the parts of a stay's price, from the base to the total. The exported
 * function hands the stay's fields as props to a private component, which gets most amounts from
 * priceBreakdown and takes the total and the property fee straight from the rate. The code here
 * decides which rows appear, in what order and with what emphasis; it adds nothing up itself.
 */
import type { ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type BookedStay, priceBreakdown } from '@/core/prices/priceBreakdown';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button } from '../buttons/Button';
import { AlertHelper } from '../popups/AlertHelper';
import { Sheet, showSheet } from '../popups/Sheet';
import {
	DefaultPriceTextOptionsWithCents,
	PriceWithCurrencyText,
} from '../price/PriceWithCurrencyText';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '../theme/theme';

/** Opens a sheet that explains the total of a stay. */
export const showRoomPriceSummary = (stay: BookedStay) => showSheet(<RoomPriceSummary {...stay} />);

function RoomPriceSummary(stay: BookedStay) {
	const styles = getStyles(useTheme());
	const { nights, rooms, rate } = stay;
	// An undefined fee becomes 0, which leaves out both the amount due now and the amount due at
	// the hotel. Above 0, these two rows come before the total.
	const { total, propertyFee = 0 } = rate;
	// The discount is expected as a positive number: its row appears above 0 and negates it, so 15
	// is passed on as -15.
	const { nightly, base, discount, taxes, dueNow } = priceBreakdown(stay);
	const { priceBreakdown: texts, booking } = LocalizedStrings.hotel;
	return (
		<Sheet
			foot={<Button onPress={AlertHelper.dismiss} style={styles.done} text={texts.done} />}
			title={texts.title}
		>
			<View style={styles.rows}>
				<Row
					amount={base}
					label={
						<PriceWithCurrencyText
							numberOfLines={2}
							options={DefaultPriceTextOptionsWithCents}
							price={nightly}
							style={styles.label}
							transformPrice={(price) => texts.basePrice(price, nights) + texts.numRooms(rooms)}
						/>
					}
				/>
				<Row amount={taxes} label={texts.taxes} />
				{discount > 0 && <Row amount={-discount} isSaving label={texts.discount} />}
				{propertyFee > 0 && (
					<>
						<Row amount={dueNow} isStrong label={booking.totalDueNow} />
						<Row amount={propertyFee} label={booking.dueAtHotel} />
					</>
				)}
				<Row amount={total} isStrong label={texts.total} />
			</View>
		</Sheet>
	);
}

interface RowProps {
	/**
	 * A string gets the row's own look. An element is rendered as it is and has to bring its
	 * style, like the base price, whose label contains an amount itself.
	 */
	label: string | ReactElement;
	/** US dollars. */
	amount: number;
	/**
	 * Changes just the color; the caller provides the minus sign.
	 */
	isSaving?: boolean;
	/**
	 * For sums: bold, with a thin line above the row.
	 */
	isStrong?: boolean;
}

function Row({ label, amount, isSaving, isStrong }: RowProps) {
	const styles = getStyles(useTheme());
	// Later styles win, so the color of a saving replaces the label's normal one. Label and amount
	// share this list to look alike.
	const look = [styles.label, isSaving && styles.saving, isStrong && styles.strong];
	return (
		<View style={[styles.row, isStrong && styles.total]}>
			<View style={styles.labelColumn}>
				{typeof label === 'string' ? <Text style={look}>{label}</Text> : label}
			</View>
			<PriceWithCurrencyText
				options={DefaultPriceTextOptionsWithCents}
				price={amount}
				style={[look, styles.amount]}
			/>
		</View>
	);
}

/**
 * Label and amount divide the width 2 to 1: of 300 left after the gap, the label gets 200 and the
 * amount 100. The fixed shares keep the amounts of all rows in one column.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		rows: { gap: Space.m, paddingBottom: Space.l, paddingHorizontal: Space.l },
		row: { flexDirection: 'row', gap: Space.s },
		total: {
			borderTopColor: colors.line,
			borderTopWidth: StyleSheet.hairlineWidth,
			paddingTop: Space.m,
		},
		labelColumn: { flex: 2 },
		label: { ...Typography.body2, color: colors.text, lineHeight: 20 },
		saving: { color: colors.success },
		strong: { fontFamily: Fonts.bold },
		amount: { flex: 1, textAlign: 'right' },
		done: { height: 50, margin: Space.m },
	}),
);
