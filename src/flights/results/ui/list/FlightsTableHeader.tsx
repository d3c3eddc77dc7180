/*
 * Draws the bar above a list of trips: a title, something on the right and a progress bar along
 * the lower edge. Its parts depend only on the props, and the colours follow the theme.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { AnimatedProgressBar } from '@/ui/screen/AnimatedProgressBar';
import { FittedText } from '@/ui/text/FittedText';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	title: string;
	rightText?: string;
	/** Shows "Change" instead of the text. */
	onChange?: () => void;
	/** More trips are loading. */
	showProgressView?: boolean;
}

/**
 * Exported because the returns panel starts this far down, leaving the header of the departures
 * uncovered. The style below uses the same number, so the two stay in step.
 */
export const headerHeight = 40;

/**
 * `onChange` wins over `rightText` when both are given. The `!!` turns an empty text into false,
 * since React Native can't render a bare string inside a `View`. The button's touch area reaches
 * 40 points to the left and 10 above and below.
 */
export function FlightsTableHeader({ title, rightText, onChange, showProgressView }: Props) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.header}>
			<FittedText accessibilityRole="header" style={styles.title}>
				{title}
			</FittedText>
			{onChange ? (
				<Pressable
					accessibilityRole="button"
					hitSlop={{ bottom: 10, left: 40, top: 10 }}
					onPress={onChange}
					style={({ pressed }) => pressed && styles.pressed}
				>
					<Text style={styles.change}>
						{LocalizedStrings.flights.departingSelectedFlightHeaderChangeButton}
					</Text>
				</Pressable>
			) : (
				!!rightText && <Text style={styles.text}>{rightText}</Text>
			)}
			{showProgressView && (
				<View style={styles.progress}>
					<AnimatedProgressBar />
				</View>
			)}
		</View>
	);
}

const palette = {
	light: { ...Roles.light, bar: Colors.whiteTwo },
	dark: { ...Roles.dark, bar: DarkColors.whiteTwo },
};

/**
 * The progress bar is positioned absolutely, so it doesn't move the title when it comes and goes.
 * Its offset of -1 lays it over the bottom border.
 */
const getStyles = themedStyle(palette, (colors) =>
	StyleSheet.create({
		header: {
			alignItems: 'center',
			backgroundColor: colors.bar,
			borderBottomColor: colors.line,
			borderBottomWidth: 1,
			borderTopColor: colors.line,
			borderTopWidth: 1,
			flexDirection: 'row',
			gap: Space.m,
			height: headerHeight,
			paddingHorizontal: 16,
		},
		title: { ...Typography.body, color: colors.text, flex: 1, fontFamily: Fonts.bold },
		text: { ...Typography.body2, color: colors.mutedText },
		change: { ...Typography.body, color: colors.accent },
		pressed: { opacity: 0.6 },
		progress: { bottom: -1, left: 0, position: 'absolute', right: 0 },
	}),
);
