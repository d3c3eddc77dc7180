/*
 * Lists the charges as rows of a title and an amount, followed by rewards, a dashed line and the
 * total. `chargeRows` decides which rows there are and `Row` how each one looks, depending on its
 * section. The total comes from the info as it is and isn't added up from the rows. Rewards need
 * an amount above zero and are left out in affiliate mode.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { DashedLine } from '@/ui/flights/DashedLine';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import {
	DefaultPriceTextOptionsWithCents,
	PriceWithCurrencyText,
} from '@/ui/price/PriceWithCurrencyText';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { ChargeSummaryInfo } from '../../model/ChargeSummaryInfo';
import { type ChargeRow, chargeRows } from '../../model/chargeRows';

const texts = LocalizedStrings.chargeSummary;

/** The parts of the price and the total. */
export function ChargeSummaryFooter(info: ChargeSummaryInfo) {
	const styles = getStyles(useTheme());
	const { affiliateMode, rewardsAmount, showGuarantee, total } = info;
	// `section` serves as the React key, so a section may occur once at most in this list.
	const rows = chargeRows(info);
	// The disclaimer about the guarantee needs a fee row as well as the guarantee itself.
	const hasFee = rows.some(({ section }) => section === 'fee');
	return (
		<View style={styles.card}>
			<Text accessibilityRole="header" style={styles.heading}>
				{texts.summary}
			</Text>
			{rows.map((row) => (
				<Row key={row.section} {...row} hasGuarantee={showGuarantee} />
			))}
			{rewardsAmount > 0 && !affiliateMode && (
				<View style={styles.row}>
					<Text style={[styles.title, styles.rewards]}>{texts.rewardsEarned}</Text>
					<Amount price={rewardsAmount} style={[styles.amount, styles.rewards]} />
				</View>
			)}
			<View style={styles.divider}>
				<DashedLine thickness={2} />
			</View>
			<View style={styles.row}>
				<Text style={styles.totalTitle}>{inCapitals(texts.total)}</Text>
				<Amount price={total} style={[styles.amount, styles.total]} />
			</View>
			{showGuarantee && hasFee && (
				<Text style={styles.disclaimer}>{texts.guaranteeDisclaimer}</Text>
			)}
		</View>
	);
}

/**
 * A row without a cost shows the text for an unconfirmed amount. The test is for undefined, so a
 * cost of 0 still appears as a price. With a guarantee, the title of the subtotal becomes a link.
 */
function Row({ section, title, cost, hasGuarantee }: ChargeRow & { hasGuarantee: boolean }) {
	const styles = getStyles(useTheme());
	// This is either a style or `false`, which React Native skips in a style array. It colours
	// both the title and the amount of a discount.
	const look = section === 'discount' && styles.discount;
	// Later entries win, so the discount colour has to follow `amount`, which sets a colour of its
	// own.
	const amountLook = [styles.amount, section === 'subtotal' && styles.subtotal, look];
	return (
		<View style={styles.row}>
			{hasGuarantee && section === 'subtotal' ? (
				<GuaranteeLink title={title} />
			) : (
				<Text style={[styles.title, look]}>{title}</Text>
			)}
			{cost === undefined ? (
				<Text style={amountLook}>{texts.unconfirmed}</Text>
			) : (
				<Amount price={cost} style={amountLook} />
			)}
		</View>
	);
}

/**
 * Takes the place of the plain title in the subtotal row and opens the guarantee page in a modal,
 * over the screen that contains the summary.
 */
function GuaranteeLink({ title }: { title: string }) {
	const styles = getStyles(useTheme());
	const navigation = useAppNavigation();
	return (
		<Pressable
			accessibilityRole="button"
			onPress={() => {
				AnalyticsHelper.addTapButtonEvent('guarantee_info', 'ChargeSummaryFooter');
				const params = { mode: 'compact' } as const;
				navigation.navigate('InnerModal', { screen: 'GuaranteeLanding', params });
			}}
			style={({ pressed }) => [styles.guarantee, pressed && styles.pressed]}
		>
			<Text style={styles.linkTitle}>{title}</Text>
			<Picture
				label="Display more about Tarvolin Guarantee"
				size={16}
				source={Images.flights.info}
			/>
		</Pressable>
	);
}

/**
 * Lets callers set just the price and the style, so the amounts in this card share one format with
 * cents.
 */
const Amount = (price: Pick<Parameters<typeof PriceWithCurrencyText>[0], 'price' | 'style'>) => (
	<PriceWithCurrencyText {...price} options={DefaultPriceTextOptionsWithCents} />
);

/**
 * The `flex` values form the columns. With 300 points left after the gap, a title of 2 gets 200
 * and an amount of 1 gets 100. `guarantee` repeats the 2 of `title`, so the subtotal stays in line
 * with the other rows when its title is a link. In the total row both sides have 1 and get 150
 * each, which leaves more room for the larger type.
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
		heading: { ...Typography.heading, color: colors.text },
		row: { flexDirection: 'row', gap: Space.m },
		title: { ...Typography.body2, color: colors.text, flex: 2, lineHeight: 20 },
		guarantee: { alignItems: 'center', flex: 2, flexDirection: 'row', gap: Space.xs },
		pressed: { opacity: 0.6 },
		linkTitle: { ...Typography.body2, color: colors.accent, flexShrink: 1, lineHeight: 20 },
		amount: {
			...Typography.body2,
			color: colors.text,
			flex: 1,
			lineHeight: 20,
			textAlign: 'right',
		},
		subtotal: { fontFamily: Fonts.medium },
		discount: { color: colors.accent },
		rewards: { color: colors.success },
		divider: { flexDirection: 'row' },
		totalTitle: { ...Typography.body, color: colors.text, flex: 1, lineHeight: 28 },
		total: { ...Typography.title, lineHeight: 28 },
		disclaimer: { ...Typography.label, color: colors.mutedText },
	}),
);
