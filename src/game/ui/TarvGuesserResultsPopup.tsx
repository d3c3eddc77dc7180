/*
 * Shows a sheet at the bottom of the screen that announces the prize and offers to redeem it or to
 * skip. Whether the user is logged in picks the title, the main button's text, its target screen
 * and the analytics event, so these have to change together. Tapping outside the sheet closes it
 * just like the skip button.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useUserAuth } from '@/contexts/session';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation, useCloseScreen } from '@/navigation/navigation';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Fonts, Roles, Space, themedStyle, useTheme } from '@/ui/theme/theme';
import { Prize } from './Prize';

const texts = LocalizedStrings.tarvguesser.popup;

/** Tells the winner to redeem the prize. */
export function TarvGuesserResultsPopup() {
	const styles = getStyles(useTheme());
	// Added to the sheet's own padding, so that the buttons stay clear of the system's bottom area
	// while the sheet's surface still reaches the edge: an inset of 34 gives 34 + `Space.l`.
	const { bottom } = useSafeAreaInsets();
	const { isLoggedIn } = useUserAuth();
	const navigation = useAppNavigation();
	const close = useCloseScreen();
	// Uses the login state of the last render, so the target matches the text the user saw on the
	// button.
	const redeem = () => {
		navigation.navigate('InnerModal', { screen: isLoggedIn ? 'Rewards' : 'Auth' });
		AnalyticsHelper.addTapButtonEvent(isLoggedIn ? 'popup_redeem' : 'popup_sign_in', 'Tarvguesser');
	};
	return (
		<View style={styles.screen}>
			<Pressable
				accessibilityLabel={texts.buttonSkip}
				accessibilityRole="button"
				onPress={close}
				style={styles.backdrop}
			/>
			<View style={[styles.sheet, { paddingBottom: bottom + Space.l }]}>
				<Picture source={Images.tarvguesser.trophy} />
				<Prize
					accessibilityRole="header"
					numberOfLines={3}
					style={styles.title}
					transformPrice={isLoggedIn ? texts.youWon : texts.youWonSignIn}
				/>
				<Button
					onPress={redeem}
					style={[ButtonShape.big, styles.button]}
					text={isLoggedIn ? texts.buttonRedeem : texts.buttonSignIn}
				/>
				<Button
					hasTransparentBackground
					onPress={close}
					style={ButtonShape.normal}
					text={texts.buttonSkip}
				/>
			</View>
		</View>
	);
}

/**
 * Only Android gets a tint on the backdrop; elsewhere it is transparent but still catches taps.
 * The bottom padding set in the component takes precedence over `padding` here.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { flex: 1, justifyContent: 'flex-end' },
		backdrop: {
			...StyleSheet.absoluteFill,
			backgroundColor: DeviceProfile.isAndroid ? 'rgba(0, 0, 0, 0.2)' : undefined,
		},
		sheet: {
			alignItems: 'center',
			backgroundColor: colors.surface,
			borderTopLeftRadius: 30,
			borderTopRightRadius: 30,
			gap: Space.m,
			padding: Space.l,
		},
		title: { color: colors.text, fontFamily: Fonts.bold, fontSize: 20, textAlign: 'center' },
		button: { borderRadius: 25, maxWidth: 560, width: '100%' },
	}),
);
