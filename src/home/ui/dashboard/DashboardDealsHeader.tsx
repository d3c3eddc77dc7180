/*
 * Draws the title and optional subtitle of a section on the left and one element on the right.
 * That element is a text button when `onLocationPress` is given, else the picture. The callback
 * alone picks the branch, so a caller takes the button away by passing undefined. Colours come
 * from the theme through `getStyles`, and the title's colour doubles as the picture's default
 * tint.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { AnimatedTouchableOpacity } from '@/ui/buttons/AnimatedTouchableOpacity';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { FittedText } from '@/ui/text/FittedText';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	title: string;
	/**
	 * An empty string counts as no subtitle: `!!` turns it into false, since React Native rejects
	 * a bare string inside a `View`.
	 */
	subtitle?: string;
	/**
	 * Needed even with a button, because the picture returns as soon as `onLocationPress` becomes
	 * undefined.
	 */
	image: PictureSource;
	/** Colour of the picture; by default that of the text. */
	tint?: string;
	/** Shows a button to change the origin instead of the picture. */
	onLocationPress?: () => void;
}

/** The heading of a dashboard section. */
export function DashboardDealsHeader({ title, subtitle, image, tint, onLocationPress }: Props) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.row}>
			<View style={styles.texts}>
				<Text accessibilityRole="header" style={styles.title}>
					{title}
				</Text>
				{!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
			</View>
			{onLocationPress ? (
				<AnimatedTouchableOpacity hitSlop={8} onPress={onLocationPress} style={styles.button}>
					<FittedText style={styles.buttonText}>
						{LocalizedStrings.dashboard.deals.chooseLocation}
					</FittedText>
				</AnimatedTouchableOpacity>
			) : (
				<Picture source={image} style={styles.picture} tint={tint ?? styles.title.color} />
			)}
		</View>
	);
}

/**
 * `flex: 1` on the texts lets a long title wrap in the space that is left, while the button takes
 * at most 45% of the row.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		row: {
			alignItems: 'center',
			flexDirection: 'row',
			gap: Space.m,
			justifyContent: 'space-between',
			marginTop: Space.m,
			minHeight: 60,
			paddingHorizontal: Space.l,
			paddingVertical: Space.s,
		},
		texts: { flex: 1, gap: 2 },
		title: { ...Typography.title, color: colors.text },
		subtitle: { ...Typography.body2, color: colors.mutedText },
		picture: { height: 23, width: 32 },
		button: {
			borderColor: colors.accent,
			borderRadius: 16,
			borderWidth: 1,
			justifyContent: 'center',
			maxWidth: '45%',
			minHeight: 32,
			paddingHorizontal: Space.m,
		},
		buttonText: { ...Typography.caption, color: colors.accent },
	}),
);
