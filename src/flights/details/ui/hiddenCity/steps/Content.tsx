/*
 * Shows a single warning, centred: its title, its picture on a round disc, and its description. It
 * keeps no state, and the layout depends on the window height and the font scale.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import type { HiddenCityNote } from '@/flights/details/model/hiddenCity';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';

/** A warning that has the screen to itself. */
export function Content({ warning }: { warning: HiddenCityNote }) {
	const theme = useTheme();
	const styles = getStyles(theme);
	// Both values count: 844 points at a font scale of 1.5 come to about 563, below 640, so the
	// disc shrinks from 140 to 70 and the picture from 72 to 36.
	const { height, fontScale } = useWindowDimensions();
	// On the smallest phones, and in large type, the words matter more than their picture.
	const scale = height / fontScale < 640 ? 0.5 : 1;
	return (
		<View style={styles.content}>
			<Text accessibilityRole="header" style={styles.title}>
				{warning.title}
			</Text>
			<View style={[styles.disc, { height: DISC * scale, width: DISC * scale }]}>
				<Picture
					size={72 * scale}
					source={Images.flightsBook.hiddenCityNew[warning.picture]}
					tint={theme === 'dark' ? Colors.skyBlue : undefined}
				/>
			</View>
			<Text style={styles.description}>{warning.description}</Text>
		</View>
	);
}

/**
 * Full width of the disc. Half of it is the corner radius, which also rounds the smaller disc
 * completely, as 70 is more than half its side.
 */
const DISC = 140;

const palette = {
	light: { title: Colors.marine, disc: Colors.aliceBlue, description: Colors.slate },
	dark: {
		title: DarkColors.marine,
		disc: DarkColors.darkSlateBlue,
		description: DarkColors.battleshipGrey,
	},
};

const getStyles = themedStyle(palette, ({ title, disc, description }) =>
	StyleSheet.create({
		content: { alignItems: 'center', gap: 16, paddingTop: 8 },
		title: {
			color: title,
			fontFamily: Fonts.bold,
			fontSize: 22,
			lineHeight: 28,
			textAlign: 'center',
		},
		disc: {
			alignItems: 'center',
			backgroundColor: disc,
			borderRadius: DISC / 2,
			justifyContent: 'center',
		},
		description: {
			color: description,
			fontFamily: Fonts.light,
			fontSize: 17,
			lineHeight: 25,
			textAlign: 'center',
		},
	}),
);
