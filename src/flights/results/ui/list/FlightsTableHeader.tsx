import { Pressable, StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { AnimatedProgressBar } from '@/ui/screen/AnimatedProgressBar';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	title: string;
	rightText?: string;
	/** Offers "Change" in place of the text. */
	onChange?: () => void;
	/** More is on its way. */
	showProgressView?: boolean;
}

export const headerHeight = 40;

export function FlightsTableHeader({ title, rightText, onChange, showProgressView }: Props) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.header}>
			<Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
				{title}
			</Text>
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
	light: {
		background: Colors.whiteTwo,
		border: Colors.whiteSix,
		title: Colors.marine,
		text: Colors.battleshipGrey,
	},
	dark: {
		background: DarkColors.whiteTwo,
		border: DarkColors.pinkishGreySeven,
		title: DarkColors.marine,
		text: DarkColors.battleshipGrey,
	},
};

const getStyles = themedStyle(palette, ({ background, border, title, text }) =>
	StyleSheet.create({
		header: {
			alignItems: 'center',
			backgroundColor: background,
			borderBottomColor: border,
			borderBottomWidth: 1,
			borderTopColor: border,
			borderTopWidth: 1,
			flexDirection: 'row',
			gap: 12,
			height: headerHeight,
			paddingHorizontal: 16,
		},
		title: { color: title, flex: 1, fontFamily: Fonts.bold, fontSize: 14 },
		text: { color: text, fontFamily: Fonts.light, fontSize: 13 },
		change: { color: Colors.clearBlueTwo, fontFamily: Fonts.medium, fontSize: 14 },
		pressed: { opacity: 0.6 },
		progress: { bottom: -1, left: 0, position: 'absolute', right: 0 },
	}),
);
