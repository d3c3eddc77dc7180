/*
 * Lists booking rules as pairs of a title and a paragraph, either of which may be missing. On
 * tablet widths the list is split in the middle into two columns, otherwise it stays in one. Title
 * and paragraph together form the key of a rule, so no two rules in a column may share both.
 */
import { StyleSheet, Text, View } from 'react-native';
import { plainText } from '@/core/text/markup';
import { useHasTabletWidth } from '@/ui/screen/useHasTabletWidth';
import { keptForScreenReaders } from '@/ui/text/keptForScreenReaders';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { RoomInformation } from '../../model/RoomRate';

/** Booking rules, in two columns on tablets. */
export function InformationSection({ information }: { information: readonly RoomInformation[] }) {
	const styles = getStyles(useTheme());
	// Rounding down gives the odd rule to the second column: 5 rules split into 2 and 3. The order
	// is kept, so reading goes down the first column and then down the second.
	const half = Math.floor(information.length / 2);
	const columns = useHasTabletWidth()
		? [information.slice(0, half), information.slice(half)]
		: [information];
	return (
		<View style={styles.columns}>
			{columns.map((rules, place) => (
				// biome-ignore lint/suspicious/noArrayIndexKey: the columns keep their order
				<View {...keptForScreenReaders} key={place} style={styles.column}>
					{rules.map(({ title, paragraph }) => (
						<View key={`${title} ${paragraph}`} style={styles.rule}>
							{!!title && <Text style={styles.title}>{plainText(title)}</Text>}
							{!!paragraph && <Text style={styles.text}>{plainText(paragraph)}</Text>}
						</View>
					))}
				</View>
			))}
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		columns: { columnGap: Space.l, flexDirection: 'row' },
		column: { flex: 1 },
		rule: { gap: 2, marginTop: Space.m },
		title: { ...Typography.body, color: colors.text },
		text: { ...Typography.body2, color: colors.text, lineHeight: 20 },
	}),
);
