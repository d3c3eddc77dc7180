/*
 * Asks for notifications in a sheet at the bottom of the window, with a pressable area filling the
 * space above it. A press on that area counts as "not now", exactly like the second button,
 * because both use the same handler. Whichever answer is given, the hook's callback closes the
 * sheet.
 */
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { NotificationPermissionParams } from '@/core/notifications/askForPushPermission';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { Button } from '@/ui/buttons/Button';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Radius, Space, useTheme } from '@/ui/theme/theme';
import { getPermissionStyles } from './permissionStyles';
import { useNotificationAnswers } from './useNotificationAnswers';

const texts = LocalizedStrings.notificationPermission;

/** Asks for notifications in a sheet, without an `onClose` callback. */
export function NotificationPermissionPopup({
	pushPermissionStatus,
	title = texts.title,
}: Omit<NotificationPermissionParams, 'onClose'>) {
	const shared = getPermissionStyles(useTheme());
	const { height } = useWindowDimensions();
	const close = useCloseScreen();
	const { allow, notNow } = useNotificationAnswers(pushPermissionStatus, texts.accept2, close);
	// The explicit window height gives the backdrop something to fill: it takes all that the sheet
	// leaves over and so pushes the sheet to the bottom. Screen readers skip the backdrop, as the
	// button below offers the same answer.
	return (
		<View style={{ height }}>
			<Pressable
				accessible={false}
				tabIndex={-1}
				onPress={notNow.onPress}
				style={styles.backdrop}
			/>
			<SafeAreaView edges={['bottom']} style={[shared.surface, styles.sheet]}>
				<Picture source={Images.permissions.bell3d} />
				<Text accessibilityRole="header" numberOfLines={2} style={[shared.title, styles.title]}>
					{title}
				</Text>
				<Button {...allow} style={shared.button} textStyle={shared.buttonText} />
				<Button
					{...notNow}
					hasTransparentBackground
					style={shared.button}
					text={texts.cancel}
					textStyle={styles.notNow}
				/>
			</SafeAreaView>
		</View>
	);
}

/**
 * The sheet spans narrow windows and stops at 500 in wide ones, where it stays centred.
 */
const styles = StyleSheet.create({
	backdrop: { flex: 1 },
	sheet: {
		alignItems: 'center',
		alignSelf: 'center',
		borderTopLeftRadius: Radius.large,
		borderTopRightRadius: Radius.large,
		maxWidth: 500,
		padding: Space.l,
		paddingBottom: Space.s,
		width: '100%',
	},
	title: { marginBottom: Space.l, marginTop: Space.m },
	notNow: { fontSize: 14 },
});
