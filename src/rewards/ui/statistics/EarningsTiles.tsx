/*
 * Shows three amounts side by side in tiles of equal width, with a divider between neighbours.
 * Each amount goes to its own tile, which shows either the formatted figure or a dash. Nothing is
 * stored here, so the figures can arrive at any time and in any combination.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { FittedText } from '@/ui/text/FittedText';
import { keptForScreenReaders } from '@/ui/text/keptForScreenReaders';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { AmountText } from '../AmountText';

const { rewards: texts } = LocalizedStrings;

/** US dollars; null or undefined when unknown. */
type Amount = number | null | undefined;

/** Earnings of today, the last 7 and the last 30 days. */
export function EarningsTiles({
	today,
	week,
	month,
}: {
	/**
	 * Optional, so that the caller can spread an object that still lacks some of the figures.
	 */
	today?: Amount;
	week?: Amount;
	month?: Amount;
}) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.tiles}>
			<Tile amount={today} title={texts.statsToday} />
			<View style={styles.divider} />
			<Tile amount={week} title={texts.statsLast7Days} />
			<View style={styles.divider} />
			<Tile amount={month} title={texts.statsLast30Days} />
		</View>
	);
}

/**
 * The loose comparison with null also catches undefined, but not 0. Zero earnings therefore appear
 * as an amount, and only an unknown figure as a dash.
 */
function Tile({ title, amount }: { title: string; amount: Amount }) {
	const styles = getStyles(useTheme());
	return (
		<View {...keptForScreenReaders} style={styles.tile}>
			<FittedText numberOfLines={2} style={styles.title}>
				{title}
			</FittedText>
			{amount == null ? (
				<Text style={[styles.amount, styles.unknown]}>-</Text>
			) : (
				<AmountText amount={amount} fontSize={25} smallFontSize={20} style={styles.amount} />
			)}
		</View>
	);
}

/**
 * The dash has the font size that the tile gives to amounts, 25, and shares their line height, so
 * a figure can take its place without a jump.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		tiles: {
			alignSelf: 'center',
			flexDirection: 'row',
			maxWidth: '100%',
			paddingVertical: Space.m,
			width: DeviceProfile.isPad ? 390 : '100%',
		},
		tile: { alignItems: 'center', flex: 1, gap: Space.xs, paddingHorizontal: Space.s },
		divider: { backgroundColor: colors.line, width: 1 },
		title: { ...Typography.label, color: colors.mutedText, textAlign: 'center' },
		amount: { color: colors.text, fontFamily: Fonts.bold, lineHeight: 32, textAlign: 'center' },
		unknown: { fontSize: 25 },
	}),
);
