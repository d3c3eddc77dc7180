/*
 * Renders one row of the table of shared links, with the title, dates and address on the left and
 * three figures on the right. The column widths in `cells` are exported so that the table's header
 * can line up with the rows. The row keeps no state, and its one action copies the address.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { clipboard } from '@/platform/links/clipboard';
import { TextButton } from '@/ui/buttons/TextButton';
import { FittedText } from '@/ui/text/FittedText';
import { keptForScreenReaders } from '@/ui/text/keptForScreenReaders';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { SharedLinkStats } from '../../model/statistics/sharedLinks';
import { ListAmount } from '../ListAmount';

const { rewards: texts } = LocalizedStrings;

/**
 * A link without a start date shows `sub` in place of the date range. An expired link keeps its
 * address as text but has no copy button.
 */
export function SharedLinkItem({ item }: { item: SharedLinkStats }) {
	const styles = getStyles(useTheme());
	const { link, clicks, income, conversion } = item;
	// The scheme is put in front here, so `link.url` is expected to come without one, which is
	// also how the row shows it.
	const copy = () => {
		clipboard.setText(`http://${link.url}`);
		AnalyticsHelper.addTapButtonEvent('copy_link', 'Statistics');
	};
	// Text styles and column widths are combined for each cell. The flex values 2, 0.7, 1 and 1
	// add up to 4.7, so the link gets about 43% of the width that the gaps leave.
	return (
		<View style={[cells.row, styles.row]}>
			<View {...keptForScreenReaders} style={cells.link}>
				<Text numberOfLines={2} style={styles.title}>
					{link.main}
				</Text>
				<Text numberOfLines={1} style={styles.text}>
					{link.dateFrom ? DateFormatter.rewardsDateRange(link.dateFrom, link.dateTo) : link.sub}
				</Text>
				<View style={styles.address}>
					<Text numberOfLines={1} style={[styles.text, styles.url]}>
						{link.url}
					</Text>
					{!link.expired && (
						<TextButton onPress={copy} textStyle={styles.copy} title={texts.copy} />
					)}
				</View>
			</View>
			<FittedText style={[styles.number, cells.clicks]}>{clicks}</FittedText>
			<ListAmount amount={income} style={[styles.number, cells.amount]} />
			<ListAmount amount={conversion} style={[styles.number, cells.amount]} />
		</View>
	);
}

/** Shared with the header of the table. */
export const cells = StyleSheet.create({
	row: { alignItems: 'center', flexDirection: 'row', gap: Space.s },
	link: { flex: 2 },
	clicks: { flex: 0.7 },
	amount: { flex: 1 },
});

/**
 * `url` takes the space beside the copy button, so a long address is cut off rather than pushing
 * the button out of the row.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		row: { minHeight: 88 },
		title: { ...Typography.body, color: colors.text, fontFamily: Fonts.bold },
		text: { ...Typography.label, color: colors.mutedText },
		address: { alignItems: 'center', flexDirection: 'row', gap: Space.s },
		url: { flex: 1 },
		copy: { fontSize: 12 },
		number: { ...Typography.body, color: colors.success, textAlign: 'right' },
	}),
);
