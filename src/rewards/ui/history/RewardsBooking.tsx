import { StyleSheet, Text, View } from 'react-native';
import { useUserCurrencyContext } from '@/contexts/session';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { convertPrice } from '@/core/prices/convertPrice';
import { FittedText } from '@/ui/text/FittedText';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { AffiliateHistoryItem } from '../../model/history';

/** In the user's currency; from there on amounts do without cents. */
const highAmount = 1000;

/** What one booking has earned, or how much credit it took. */
export function RewardsBooking({ item }: { item: AffiliateHistoryItem }) {
	const styles = getStyles(useTheme());
	const { currency_code: currency, currency_rate: rate } = useUserCurrencyContext();
	const { date, dateFrom, dateTo, infoMain, infoSub, cost, credits } = item;
	const { month, day } = DateFormatter.rewardsBooking(date);

	const price = (amount: number | string, showCents?: boolean) => {
		const isHigh = Math.abs(Number.parseFloat(String(amount)) * rate) > highAmount;
		return convertPrice(amount, { showCents: showCents ?? !isHigh }, rate, currency);
	};
	const [first = 0, second] = credits;
	const secondText = second === undefined ? '' : price(second);
	const colorOf = (credit: number) => (credit < 0 ? styles.spent : styles.earned);
	return (
		<View style={styles.row}>
			<View style={styles.date}>
				<FittedText style={styles.month}>{month}</FittedText>
				<Text style={styles.day}>{day}</Text>
			</View>
			<View style={styles.texts}>
				<Text numberOfLines={2} style={styles.title}>
					{infoMain}
				</Text>
				<Text numberOfLines={1} style={styles.text}>
					{dateFrom ? DateFormatter.rewardsDateRange(dateFrom, dateTo) : infoSub}
				</Text>
			</View>
			<FittedText style={[styles.cost, columns.cost]}>
				{cost == null ? '-' : price(cost)}
			</FittedText>
			<View style={columns.credits}>
				<FittedText style={[styles.credit, colorOf(first)]}>{price(first, true)}</FittedText>
				{second !== undefined && secondText !== '' && (
					<FittedText style={[styles.credit, colorOf(second)]}>{secondText}</FittedText>
				)}
			</View>
		</View>
	);
}

/** Of the amounts and of what stands above them. */
export const columns = StyleSheet.create({ cost: { width: 60 }, credits: { width: 80 } });

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		row: {
			alignItems: 'center',
			flexDirection: 'row',
			gap: Space.s,
			height: 88,
			paddingHorizontal: Space.l,
		},
		date: { alignItems: 'center', width: 30 },
		month: { ...Typography.caption, color: colors.mutedText },
		day: { ...Typography.price, color: colors.text },
		texts: { flex: 1, gap: Space.xs, paddingLeft: Space.xs },
		title: { ...Typography.body, color: colors.text, fontFamily: Fonts.bold },
		text: { ...Typography.label, color: colors.mutedText },
		cost: { ...Typography.body2, color: colors.text, textAlign: 'right' },
		credit: { ...Typography.body, fontFamily: Fonts.bold, lineHeight: 20, textAlign: 'right' },
		earned: { color: colors.success },
		spent: { color: colors.danger },
	}),
);
