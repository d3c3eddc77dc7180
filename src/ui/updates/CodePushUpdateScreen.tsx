/*
 * Draws the bar that announces an installed update, with a cross to close it and a button to
 * restart. It takes no props and keeps no state: useScriptUpdates decides when to show it, and
 * AlertHelper closes it.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { scriptUpdates } from '@/platform/services/scriptUpdates';
import { AnimatedTouchableOpacity } from '../buttons/AnimatedTouchableOpacity';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';
import { AlertHelper } from '../popups/AlertHelper';
import { Fonts, Roles, Typography, themedStyle, useTheme } from '../theme/theme';

/** A bottom popup that offers a restart into the installed update. */
export function CodePushUpdateScreen() {
	const theme = useTheme();
	const styles = getStyles(theme);
	// The inset is added to the normal padding, so the background reaches the screen's edge while
	// the content stays above the system's bar: an inset of 34 gives 54 points.
	const { bottom } = useSafeAreaInsets();
	const { updateAvailable, updateAvailableDescription, installNow } =
		LocalizedStrings.codePush.update;
	// The cross hands over AlertHelper.dismiss as a bare function, so that method must work
	// without its object as "this".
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
					<Picture size={16} source={Images.navigation.cross} tint={Roles[theme].mutedText} />
				</Pressable>
				<AnimatedTouchableOpacity
					hitSlop={7}
					onPress={() => {
						scriptUpdates.restart('onlyIfUpdateIsPending');
						// Also closes the bar when nothing is pending and no restart follows.
						// Closing gives the focus back to the first screen, where useScriptUpdates
						// allows restarts again.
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

/**
 * The hitSlop values make up for small controls: the button's 30 points grow to 44 in height, and
 * the cross's 16 to 46.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		bar: {
			backgroundColor: colors.page,
			borderColor: colors.line,
			borderTopWidth: StyleSheet.hairlineWidth,
			flexDirection: 'row',
			gap: 20,
			padding: 20,
		},
		texts: { flex: 1, gap: 6, justifyContent: 'center' },
		title: { ...Typography.body, color: colors.text },
		description: {
			color: colors.mutedText,
			fontFamily: Fonts.light,
			fontSize: 10,
			lineHeight: 14,
		},
		actions: { alignItems: 'flex-end', gap: 16, justifyContent: 'space-between' },
		install: {
			backgroundColor: colors.action,
			borderRadius: 15,
			justifyContent: 'center',
			minHeight: 30,
			paddingHorizontal: 18,
		},
		installText: { ...Typography.body, color: colors.textOnColor },
		pressed: { opacity: 0.75 },
	}),
);
