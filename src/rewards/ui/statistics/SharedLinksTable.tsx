/*
 * Draws a header row with one plain label and three sort buttons above the list of shared links.
 * Rows, order, paging state and callbacks all come in as props. A tap on a heading records an
 * analytics event and calls `sort`; the result comes back through `order`, which moves the
 * highlight and remounts the list. Further pages come through `showMore`, called by the footer
 * button or when the list nears its end.
 */
import { FlatList, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { useHasTabletWidth } from '@/ui/screen/useHasTabletWidth';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { Statistics } from '../../data/statistics/useStatistics';
import type { SortKey } from '../../model/statistics/sharedLinks';
import { cells, SharedLinkItem } from './SharedLinkItem';

const { rewards: texts } = LocalizedStrings;

/**
 * `cell` picks the width style that comes with the row component; both money columns use `amount`.
 */
const columns: readonly { by: SortKey; title: string; tap: string; cell: keyof typeof cells }[] = [
	{
		by: 'numClicks',
		title: texts.statsHeaderTotalClicks,
		tap: 'sort_by_clicks',
		cell: 'clicks',
	},
	{
		by: 'earnings',
		title: texts.statsHeaderTotalEarnings,
		tap: 'sort_by_earnings',
		cell: 'amount',
	},
	{
		by: 'earningsPerClick',
		title: texts.statsHeaderEarningsPerClick,
		tap: 'sort_earn_click',
		cell: 'amount',
	},
];

/** All links that the user has shared, and what each has brought. */
export function SharedLinksTable({
	rows,
	page,
	pageCount,
	order,
	isLoading,
	isReplaced,
	showMore,
	sort,
}: Statistics['links']) {
	const styles = getStyles(useTheme());
	// Used as the header's margin and as the list's content padding, so the two must stay equal
	// for headings and rows to line up. As padding inside the list, the strips beside the rows
	// still scroll.
	const side = useHasTabletWidth() ? 150 : Space.l;
	return (
		<View style={styles.table}>
			<View style={[cells.row, styles.header, { marginHorizontal: side }]}>
				<Text style={[styles.title, cells.link]}>{texts.statsHeaderOriginalLink}</Text>
				{columns.map(({ by, title, tap, cell }) => {
					// Without an `order` no column is chosen, and each heading shows a muted ▼. A
					// muted arrow therefore says nothing about direction.
					const isChosen = order?.by === by;
					const sortByIt = () => {
						AnalyticsHelper.addTapButtonEvent(tap, 'Statistics');
						// Only the key is passed on: what a second tap on the chosen column does
						// is up to `sort`.
						sort(by);
					};
					return (
						<TouchableOpacity
							accessibilityRole="button"
							activeOpacity={0.7}
							key={by}
							onPress={sortByIt}
							style={[cells[cell], styles.column]}
						>
							{/* Allow a line break after the slash. */}
							<Text numberOfLines={3} style={[styles.title, styles.atRight]}>
								{`${title.replace('/', '/\u200b')} `}
								<Text style={isChosen ? styles.chosen : styles.other}>
									{isChosen && order.isAscending ? '▲' : '▼'}
								</Text>
							</Text>
						</TouchableOpacity>
					);
				})}
			</View>
			<FlatList
				contentContainerStyle={{ paddingHorizontal: side }}
				data={rows}
				ItemSeparatorComponent={Separator}
				// Another order begins at its top.
				key={`${order?.by} ${order?.isAscending}`}
				keyExtractor={(_, index) => String(index)}
				ListFooterComponent={
					page < pageCount ? (
						<Button
							disabled={isLoading}
							hasTransparentBackground
							onPress={showMore}
							style={ButtonShape.big}
							text={inCapitals(texts.showMore)}
						/>
					) : null
				}
				onEndReached={showMore}
				renderItem={({ item }) => <SharedLinkItem item={item} />}
			/>
			{isReplaced && <LoadingScreen style={styles.loading} />}
		</View>
	);
}

/**
 * Kept outside the table so that its identity is stable; a component created during render would
 * remount every separator each time.
 */
const Separator = () => <View style={getStyles(useTheme()).separator} />;

/**
 * The header is at least 44 high and `column` stretches to it, so a heading takes taps over its
 * full height, not just on its text.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		table: { flex: 1, marginTop: Space.s },
		header: { borderBottomColor: colors.line, borderBottomWidth: 1, minHeight: 44 },
		title: { ...Typography.label, color: colors.mutedText, fontSize: 10, lineHeight: 13 },
		column: { alignSelf: 'stretch', justifyContent: 'center' },
		atRight: { textAlign: 'right' },
		chosen: { color: colors.text },
		other: { color: colors.unselected },
		separator: { backgroundColor: colors.line, height: 1 },
		loading: { backgroundColor: colors.page },
	}),
);
