/*
 * Draws one tappable row for both the place picker and the list of recent searches. The row's data
 * decides which parts appear: a picture, a title with an optional code at the right, and a second
 * line with details. The typed text is marked in all of these texts in the same way. Colors come
 * from one themed style sheet, which the row and its room and guest counts share.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { SuggestionProps } from '@/core/searches/SuggestionProps';
import { chosen } from '@/ui/buttons/chosen';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { HighlightedText } from '@/ui/text/Highlighter';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { SuggestionImage } from './SuggestionImage';

/**
 * Generic, so that the callback receives the same type of row that was passed in, with the fields
 * that only places or only searches have.
 */
type Props<Row extends SuggestionProps> = {
	row: Row;
	/** The typed text, highlighted wherever it occurs. */
	query?: string;
	/**
	 * A row with neither an icon nor an image still gets no picture, and its texts then start
	 * further left.
	 */
	showLeftImage?: boolean;
	showChevron?: boolean;
	/** Whether the arrow keys have selected this row. */
	isChosen?: boolean;
	onPress: (row: Row) => void;
};

/** Subtitles that the picture makes redundant. */
const saidByPicture = ['Country', 'Continent'];

/** A row with a place or a recent search. */
export function Suggestion<Row extends SuggestionProps>({
	row,
	query,
	showLeftImage,
	showChevron,
	isChosen = false,
	onPress,
}: Props<Row>) {
	const styles = getStyles(useTheme());
	// The second line depends on desc alone: if that is empty or "Country", the rooms, the guests
	// and descRight disappear with it.
	const { title, titleRight, desc, descRight } = row;
	// Spread into each highlighted text, so a query such as "bos" is marked in the title and in
	// the code alike. Recent searches pass no query.
	const marked = { highlightedStyle: styles.marked, query };
	return (
		<Pressable
			accessibilityRole="button"
			onPress={() => onPress(row)}
			style={({ pressed, hovered }) => [
				styles.row,
				(pressed || hovered || isChosen) && styles.touched,
			]}
			testID={TestIDGenerator.Suggestions.location}
			{...chosen(isChosen)}
		>
			{showLeftImage && <SuggestionImage customIcon={row.customIcon} image={row.image} />}
			<View style={styles.texts}>
				<View style={styles.line}>
					<HighlightedText
						{...marked}
						style={[styles.title, row.type === 'wildcard' && styles.anywhere]}
						title={title}
					/>
					{row.geo && <Picture size={14} source={Images.suggestions.currentLocationIcon} />}
					{!!titleRight && (
						<HighlightedText {...marked} style={[styles.code, styles.right]} title={titleRight} />
					)}
				</View>
				{!!desc && !saidByPicture.includes(desc) && (
					<View style={styles.line}>
						<HighlightedText {...marked} numberOfLines={2} style={styles.desc} title={desc} />
						<PartyDetails guests={row.guests} rooms={row.rooms} />
						{!!descRight && (
							<HighlightedText {...marked} style={[styles.small, styles.right]} title={descRight} />
						)}
					</View>
				)}
			</View>
			{showChevron && <Picture size={16} source={Images.search.chevron} style={styles.chevron} />}
		</Pressable>
	);
}

const { roomIcon, guestIcon } = Images.hotels.details;

/**
 * Zero counts as absent. The double negation matters: a bare 0 would be rendered as text outside a
 * Text element, which React Native rejects.
 */
type PartyDetailsProps = { rooms?: number; guests?: number };

/** Number of rooms and guests. */
function PartyDetails({ rooms, guests }: PartyDetailsProps) {
	const styles = getStyles(useTheme());
	return (
		<>
			{!!rooms && (
				<>
					<View style={styles.divider} />
					<Picture size={14} source={roomIcon} />
					<Text style={styles.small} testID={TestIDGenerator.Search.rooms}>
						{rooms}
					</Text>
				</>
			)}
			{!!guests && (
				<>
					<Picture size={14} source={guestIcon} style={styles.guest} />
					<Text style={styles.small} testID={TestIDGenerator.Search.passengers}>
						{guests}
					</Text>
				</>
			)}
		</>
	);
}

/**
 * Adds full black or white to the theme's roles, for the matching letters.
 */
const palette = {
	light: { ...Roles.light, marked: Colors.black },
	dark: { ...Roles.dark, marked: Colors.white },
};

const getStyles = themedStyle(palette, (colors) => {
	// Kept outside the sheet because desc and code extend it: a change here reaches all three.
	const small = { ...Typography.body2, color: colors.mutedText };
	// In a line, the title and desc may shrink while the right-hand text may not, so a long
	// airport name gives way and its code stays whole at the edge. The touched style follows row
	// in the style array and thus overrides its background.
	return StyleSheet.create({
		row: {
			alignItems: 'center',
			backgroundColor: colors.surface,
			flexDirection: 'row',
			paddingHorizontal: 20,
			paddingVertical: 16,
		},
		touched: { backgroundColor: colors.pressed },
		texts: { flex: 1, gap: Space.xs },
		line: { alignItems: 'center', flexDirection: 'row', gap: 6 },
		// Most airport names just fit at this size.
		title: { ...Typography.heading, color: colors.text, flexShrink: 1, fontSize: 15 },
		anywhere: { color: colors.accent },
		small,
		desc: { ...small, flexShrink: 1 },
		code: { ...small, letterSpacing: 0.5 },
		right: { flexShrink: 0, marginLeft: 'auto', paddingLeft: Space.s },
		marked: { color: colors.marked, fontFamily: Fonts.bold },
		divider: { backgroundColor: colors.line, height: 12, marginHorizontal: Space.xs, width: 1 },
		guest: { marginLeft: Space.xs },
		chevron: { marginLeft: Space.m },
	});
});
