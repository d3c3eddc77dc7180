/*
 * Lays out one row of the booking history: the date at the left, the texts in the middle, and the
 * cost and credits at the right. The amounts take their widths from the exported `columns`, which
 * the headers above the list use too, so both stay aligned. Colours come from the theme through
 * `getStyles`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DateFormatter } from '@/core/dates/DateFormatter';
import {
	DefaultPriceTextOptionsWithCents,
	PriceWithCurrencyText,
} from '@/ui/price/PriceWithCurrencyText';
import { FittedText } from '@/ui/text/FittedText';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { AffiliateHistoryItem } from '../../model/history';
import { ListAmount } from '../ListAmount';

/** One booking, with the credit that it earned or used. */
export function RewardsBooking({ item }: { item: AffiliateHistoryItem }) {
	const styles = getStyles(useTheme());
	// Two of these choose what is shown. With `dateFrom` the second line is a date range,
	// otherwise it is `infoSub`. `cost` is compared with undefined, so a cost of 0 still appears
	// as an amount and only a missing one becomes a dash.
	const { date, dateFrom, dateTo, infoMain, infoSub, cost, credits } = item;
	const { month, day } = DateFormatter.rewardsBooking(date);
	// The first credit is always shown, as 0 if the list is empty, and the second only if it
	// exists. So [-5, 2] gives -5 in the spent colour above 2 in the earned one, and [] gives a
	// single 0.
	const [first = 0, second] = credits;
	// Zero counts as earned.
	const colorOf = (credit: number) => (credit < 0 ? styles.spent : styles.earned);
	return (
		// Read as a whole: screen readers would mix up the texts and amounts, which aren't level.
		<View accessible style={styles.row}>
			<View style={styles.date}>
				<FittedText numberOfLines={2} style={styles.month}>
					{month}
				</FittedText>
				<Text maxFontSizeMultiplier={1.5} style={styles.day}>
					{day}
				</Text>
			</View>
			<View style={styles.facts}>
				<View style={styles.texts}>
					<Text numberOfLines={2} style={styles.title}>
						{infoMain}
					</Text>
					<FittedText numberOfLines={2} style={styles.text}>
						{dateFrom ? DateFormatter.rewardsDateRange(dateFrom, dateTo) : infoSub}
					</FittedText>
				</View>
				<View style={styles.amounts}>
					{cost === undefined ? (
						<Text style={[styles.cost, columns.cost]}>-</Text>
					) : (
						<ListAmount amount={cost} style={[styles.cost, columns.cost]} />
					)}
					<View style={columns.credits}>
						<PriceWithCurrencyText
							options={DefaultPriceTextOptionsWithCents}
							price={first}
							style={[styles.credit, colorOf(first)]}
						/>
						{second !== undefined && (
							<ListAmount amount={second} style={[styles.credit, colorOf(second)]} />
						)}
					</View>
				</View>
			</View>
		</View>
	);
}

/** Widths shared by the amounts and their headers. */
export const columns = StyleSheet.create({
	cost: { flexShrink: 1, minWidth: 72 },
	credits: { flexShrink: 1, minWidth: 88 },
});

/**
 * The texts ask for a width of 96 and grow from there, while the amounts keep at least 72 and 88.
 * When both don't fit side by side the amounts wrap, and their automatic left margin still holds
 * them at the right edge, below the column headers.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		row: {
			alignItems: 'center',
			flexDirection: 'row',
			gap: Space.s,
			minHeight: 88,
			paddingHorizontal: Space.l,
			paddingVertical: Space.s,
		},
		date: { alignItems: 'center', width: 40 },
		month: { ...Typography.caption, color: colors.mutedText, textAlign: 'center' },
		day: { ...Typography.price, color: colors.text },
		// The amounts wrap to a line of their own on narrow phones.
		facts: {
			alignItems: 'center',
			columnGap: Space.s,
			flex: 1,
			flexDirection: 'row',
			flexWrap: 'wrap',
			rowGap: 2,
		},
		texts: { flexBasis: 96, flexGrow: 1, flexShrink: 1, gap: Space.xs },
		amounts: {
			alignItems: 'center',
			flexDirection: 'row',
			flexShrink: 1,
			gap: Space.s,
			marginLeft: 'auto',
		},
		title: { ...Typography.body, color: colors.text, fontFamily: Fonts.bold },
		text: { ...Typography.label, color: colors.mutedText },
		cost: { ...Typography.body2, color: colors.text, textAlign: 'right' },
		credit: { ...Typography.body, fontFamily: Fonts.bold, lineHeight: 20, textAlign: 'right' },
		earned: { color: colors.success },
		spent: { color: colors.danger },
	}),
);
