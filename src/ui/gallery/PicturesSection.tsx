/*
 * Shows every entry of `Images` in a grid, with a sample for each group. Nested groups are
 * flattened into pairs of path and picture, which become the cells. The colours of frames and
 * names follow the theme.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';
import type { PictureSource } from '../images/PictureSource';
import { Colors, DarkColors } from '../theme/Colors';
import { Fonts, themedStyle, useTheme } from '../theme/theme';
import { Sample, Section } from './Section';

/** The whole picture table, one group after the other. */
export function PicturesSection() {
	// `themedStyle` turns the palette into a function of the theme, so the styles must be fetched
	// during rendering.
	const styles = getStyles(useTheme());
	return (
		<Section title="Pictures">
			{Object.entries(Images).map(([group, entries]) => (
				<Sample key={group} name={group}>
					<View style={styles.grid}>
						{listPictures(entries).map(([name, source]) => (
							<View key={name} style={styles.cell}>
								<View style={[styles.frame, isWhite(source) && styles.darkFrame]}>
									<Picture source={source} style={styles.picture} />
								</View>
								<Text numberOfLines={2} style={styles.name}>
									{name}
								</Text>
							</View>
						))}
					</View>
				</Sample>
			))}
		</Section>
	);
}

type Entry = PictureSource | (() => PictureSource) | { [name: string]: Entry };

/** Pictures with their path below the group. */
function listPictures(entry: Entry, path = ''): [string, PictureSource][] {
	// An entry that is a function is called anew each time the section renders.
	if (typeof entry === 'function') return [[path, entry()]];
	if (isPicture(entry)) return [[path, entry]];
	// Goes through inner groups where they stand, so the order of the table is kept. Paths are
	// unique within a group and therefore serve as keys.
	return Object.entries(entry).flatMap(([name, inner]) =>
		listPictures(inner, path ? `${path}.${name}` : name),
	);
}

/**
 * One of the two properties is enough. Anything else is searched as a group.
 */
const isPicture = (entry: PictureSource | { [name: string]: Entry }): entry is PictureSource =>
	'shape' in entry || 'file' in entry;

/**
 * Matches only the exact value of `Colors.white`, not another spelling of white.
 */
const isWhite = (source: PictureSource) => 'color' in source && source.color === Colors.white;

const palette = {
	light: { frame: Colors.whiteTwo, name: Colors.battleshipGrey },
	dark: { frame: DarkColors.whiteTwo, name: DarkColors.battleshipGrey },
};

/**
 * A frame is 92 high and as wide as its cell. With a padding of 6 on each side, a picture gets at
 * most 80 by 80. `darkFrame` comes after `frame` in the style list and so replaces its ground in
 * both themes.
 */
const getStyles = themedStyle(palette, (colors) =>
	StyleSheet.create({
		grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
		cell: { gap: 4, width: 92 },
		frame: {
			alignItems: 'center',
			backgroundColor: colors.frame,
			borderRadius: 8,
			height: 92,
			justifyContent: 'center',
			padding: 6,
		},
		darkFrame: { backgroundColor: Colors.lightNavyTwo },
		picture: { maxHeight: '100%', maxWidth: '100%' },
		name: { color: colors.name, fontFamily: Fonts.light, fontSize: 10, textAlign: 'center' },
	}),
);
