import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	/** "Step 2" */
	badge: string;
	text?: string;
	children?: ReactNode;
}

/** One thing to do on the way to a booking elsewhere. */
export function BookingStep({ badge, text, children }: Props) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.box}>
			<Text style={styles.badge}>{badge}</Text>
			{text && <Text style={styles.text}>{text}</Text>}
			{children}
		</View>
	);
}

const palette = {
	light: {
		box: Colors.white,
		badge: Colors.light_grey,
		badgeText: Colors.battleshipGrey,
		text: Colors.marine,
	},
	dark: {
		box: DarkColors.white,
		badge: DarkColors.pinkishGreySeven,
		badgeText: DarkColors.battleshipGrey,
		text: DarkColors.marine,
	},
};

const getStyles = themedStyle(palette, ({ box, badge, badgeText, text }) =>
	StyleSheet.create({
		box: {
			alignItems: 'center',
			backgroundColor: box,
			borderRadius: 8,
			gap: 12,
			overflow: 'hidden',
			paddingVertical: 20,
		},
		badge: {
			backgroundColor: badge,
			borderRadius: 9,
			color: badgeText,
			fontFamily: Fonts.bold,
			fontSize: 10,
			letterSpacing: 0.5,
			overflow: 'hidden',
			paddingHorizontal: 10,
			paddingVertical: 3,
			textTransform: 'uppercase',
		},
		text: {
			color: text,
			fontFamily: Fonts.bold,
			fontSize: 14,
			lineHeight: 20,
			paddingHorizontal: 20,
			textAlign: 'center',
		},
	}),
);
