import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { scriptUpdates } from '@/platform/scriptUpdates';
import { AnimatedTouchableOpacity } from '../buttons/AnimatedTouchableOpacity';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';
import { AlertHelper } from '../popups/AlertHelper';
import { Colors, DarkColors } from '../theme/Colors';
import { Fonts, themedStyle, useTheme } from '../theme/theme';

/** A bottom popup that offers to restart into the scripts that have been installed. */
export function CodePushUpdateScreen() {
	const theme = useTheme();
	const styles = getStyles(theme);
	const { bottom } = useSafeAreaInsets();
	const { updateAvailable, updateAvailableDescription, installNow } =
		LocalizedStrings.codePush.update;
	return (
		<View style={[styles.bar, { paddingBottom: bottom + 20 }]}>
			<View style={styles.texts}>
				<Text accessibilityRole="header" style={styles.title}>
					{updateAvailable}
				</Text>
				<Text style={styles.description}>{updateAvailableDescription}</Text>
			</View>
			<View style={styles.actions}>
				<Pressable
					accessibilityLabel={LocalizedStrings.profile.preferences.button.close}
					accessibilityRole="button"
					hitSlop={15}
					onPress={AlertHelper.dismiss}
					style={({ pressed }) => pressed && styles.pressed}
				>
					<Picture
						size={16}
						source={Images.navigation.cross}
						tint={theme === 'dark' ? Colors.white : Colors.slate}
					/>
				</Pressable>
				<AnimatedTouchableOpacity
					hitSlop={7}
					onPress={() => {
						scriptUpdates.restart('onlyIfUpdateIsPending');
						AlertHelper.dismiss();
					}}
					style={styles.install}
				>
					<Text style={styles.installText}>{installNow}</Text>
				</AnimatedTouchableOpacity>
			</View>
		</View>
	);
}

const palette = {
	light: {
		background: Colors.background,
		border: Colors.border,
		title: Colors.marine,
		description: Colors.slate,
	},
	dark: {
		background: DarkColors.background,
		border: DarkColors.border,
		title: DarkColors.marine,
		description: DarkColors.battleshipGrey,
	},
};

const getStyles = themedStyle(palette, (colors) =>
	StyleSheet.create({
		bar: {
			backgroundColor: colors.background,
			borderColor: colors.border,
			borderTopWidth: StyleSheet.hairlineWidth,
			flexDirection: 'row',
			gap: 20,
			padding: 20,
		},
		texts: { flex: 1, gap: 6, justifyContent: 'center' },
		title: { color: colors.title, fontFamily: Fonts.medium, fontSize: 14 },
		description: {
			color: colors.description,
			fontFamily: Fonts.light,
			fontSize: 10,
			lineHeight: 14,
		},
		actions: { alignItems: 'flex-end', gap: 16, justifyContent: 'space-between' },
		install: {
			backgroundColor: Colors.clearBlueTwo,
			borderRadius: 15,
			justifyContent: 'center',
			minHeight: 30,
			paddingHorizontal: 18,
		},
		installText: { color: Colors.white, fontFamily: Fonts.medium, fontSize: 14 },
		pressed: { opacity: 0.75 },
	}),
);
