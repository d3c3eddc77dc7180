/*
 * Renders one suggestion as a pressable row: an optional picture, one or two lines of text and an
 * optional chevron. Texts from `row` go through `HighlightedText` together with `query`, while
 * `PartyDetails` adds the counts to the second line. A tap passes the whole row back to the owner.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { HighlightedText } from '@/ui/text/HighlightedText';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';
import type { SuggestionProps } from '../../model/SuggestionProps';
import { PartyDetails } from './PartyDetails';
import { SuggestionImage } from './SuggestionImage';

/**
 * Generic so that `onPress` gets the caller's own row type back, with its extra fields, and not
 * just `SuggestionProps`.
 */
type Props<Row extends SuggestionProps> = {
	row: Row;
	/** What the user typed: marked wherever it occurs. */
	query?: string;
	showLeftImage?: boolean;
	showChevron?: boolean;
	/** The arrow keys stand on it. */
	isChosen?: boolean;
	onPress: (row: Row) => void;
};

/** The picture says these already. */
const saidByPicture = ['Country', 'Continent'];

/** One place or search to tap. */
export function Suggestion<Row extends SuggestionProps>({
	row,
	query,
	showLeftImage,
	showChevron,
	isChosen,
	onPress,
}: Props<Row>) {
	const styles = getStyles(useTheme());
	const { title, titleRight, desc, descRight } = row;
	// Shared by all four highlighted texts, so that the same query is marked in the same way in
	// each.
	const marked = { highlightedStyle: styles.marked, query };
	// The second line depends on `desc`: when that is empty or listed in `saidByPicture`, the
	// party counts and `descRight` are left out with it. Being pressed, hovered or chosen gives
	// the same background, so the arrow keys look like a pointer.
	return (
		<Pressable
			accessibilityRole="button"
			accessibilityState={{ selected: isChosen }}
			onPress={() => onPress(row)}
			style={({ pressed, hovered }) => [
				styles.row,
				(pressed || hovered || isChosen) && styles.touched,
			]}
			testID={TestIDGenerator.Suggestions.location}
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
						<PartyDetails guests={row.guests} rooms={row.rooms} textStyle={styles.count} />
						{!!descRight && (
							<HighlightedText {...marked} style={[styles.count, styles.right]} title={descRight} />
						)}
					</View>
				)}
			</View>
			{showChevron && <Picture size={16} source={Images.search.chevron} style={styles.chevron} />}
		</Pressable>
	);
}

/**
 * `marked` is black in the light theme and white in the dark one, so it is taken from `Colors` in
 * both.
 */
const palette = {
	light: {
		touched: Colors.whitePressed,
		title: Colors.marine,
		desc: Colors.battleshipGrey,
		marked: Colors.black,
	},
	dark: {
		touched: DarkColors.whitePressed,
		title: DarkColors.marine,
		desc: DarkColors.battleshipGrey,
		marked: Colors.white,
	},
};

/**
 * `right` pushes a text to the far edge with its automatic margin and doesn't shrink, whereas
 * `title` and `desc` do: a long name gives way before a code does.
 */
const getStyles = themedStyle(palette, ({ touched, title, desc, marked }) => {
	// The base of `desc`, `count` and `code`, which keeps texts on the second line and the code on
	// the first at one size.
	const small = { color: desc, fontFamily: Fonts.medium, fontSize: 13, lineHeight: 18 } as const;
	return StyleSheet.create({
		row: {
			alignItems: 'center',
			flexDirection: 'row',
			paddingHorizontal: 20,
			paddingVertical: 16,
		},
		touched: { backgroundColor: touched },
		texts: { flex: 1, gap: 4 },
		line: { alignItems: 'center', flexDirection: 'row', gap: 6 },
		title: {
			color: title,
			flexShrink: 1,
			fontFamily: Fonts.medium,
			fontSize: 15,
			lineHeight: 20,
		},
		anywhere: { color: Colors.curiousBlue },
		desc: { ...small, flexShrink: 1 },
		count: small,
		code: { ...small, letterSpacing: 0.5 },
		right: { flexShrink: 0, marginLeft: 'auto', paddingLeft: 10 },
		marked: { color: marked, fontFamily: Fonts.bold },
		chevron: { marginLeft: 12 },
	});
});
