/*
 * Renders a fixed list of cases as a table with a header row: the case on the left, a checkmark or
 * a dash on the right. The words come from the localized texts, while this code decides what
 * counts as covered. There is no state and nothing to press.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

const { coverage: texts } = LocalizedStrings.guarantee;

interface Case {
	/**
	 * A case without a title shows just its description.
	 */
	title?: string;
	/**
	 * Also the key of the row, so it has to be unique.
	 */
	description: string;
	isCovered: boolean;
}

/**
 * The rows appear in this order, covered cases first. `isCovered` comes after the spread, so a
 * field of that name in the texts couldn't override it.
 */
const cases: readonly Case[] = [
	{ ...texts.ticketCancellation, isCovered: true },
	{ ...texts.reroute, isCovered: true },
	{ ...texts.missedConnection, isCovered: true },
	{ ...texts.noId, isCovered: false },
	{ ...texts.checkedBag, isCovered: false },
	{ ...texts.rebooked, isCovered: false },
];

/** A table of what is covered and what isn't. */
export function CoverageTableSection() {
	const styles = getStyles(useTheme());
	// The dash is an empty View, which screen readers would skip; `accessible`, the role and the
	// label make it an image with a name, like the checkmark.
	return (
		<View style={styles.table}>
			<View style={styles.row}>
				<Text style={[styles.heading, styles.text]}>{texts.instance}</Text>
				<Text style={[styles.heading, styles.mark]}>{texts.covered}</Text>
			</View>
			{cases.map(({ title, description, isCovered }) => (
				<View key={description} style={[styles.row, styles.nextRow]}>
					<View style={styles.text}>
						{title && <Text style={styles.title}>{title}</Text>}
						<Text style={styles.description}>{description}</Text>
					</View>
					<View style={styles.mark}>
						{isCovered ? (
							<Picture label="Covered" size={30} source={Images.guarantee.checkmark} />
						) : (
							<View
								accessibilityLabel="Not covered"
								accessibilityRole="image"
								accessible
								style={styles.dash}
							/>
						)}
					</View>
				</View>
			))}
		</View>
	);
}

/**
 * The header and the cases share `text` and `mark`, so their columns line up at 5 to 2: of 280
 * left after the gap, 200 and 80. `nextRow` draws its line above each case, which also separates
 * the first from the header.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		table: {
			backgroundColor: colors.note,
			borderRadius: Radius.large,
			paddingHorizontal: Space.l,
			paddingVertical: Space.xs,
		},
		row: { alignItems: 'center', flexDirection: 'row', gap: Space.m, paddingVertical: Space.m },
		nextRow: { borderTopColor: colors.line, borderTopWidth: 1 },
		heading: { ...Typography.label, color: colors.mutedText },
		text: { flex: 5, gap: Space.xs },
		mark: { alignItems: 'center', flex: 2, textAlign: 'center' },
		title: { ...Typography.body, color: colors.text, fontFamily: Fonts.bold },
		description: { ...Typography.body2, color: colors.text, lineHeight: 20 },
		dash: { backgroundColor: colors.accent, height: 1, width: 16 },
	}),
);
