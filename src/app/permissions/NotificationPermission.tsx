/*
 * Asks for notifications on a full screen with a title, a drawn bell and a bar with two buttons.
 * The question comes in through the route parameters, and useNotificationAnswers turns it into the
 * props of both buttons. Its callback completes the analytics, closes the screen and then tells
 * whoever opened it.
 */
import type { RouteProp } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import type { ShellModalRoutes } from '@/navigation/RootRoutes';
import { Button } from '@/ui/buttons/Button';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Space, useTheme } from '@/ui/theme/theme';
import { getPermissionStyles } from './permissionStyles';
import { logAnswer, useNotificationAnswers } from './useNotificationAnswers';

const texts = LocalizedStrings.notificationPermission;

type Props = { route: RouteProp<ShellModalRoutes, 'NotificationPermission'> };

/** Asks for notifications with a short text. */
export function NotificationPermission({ route }: Props) {
	// The default title steps in only when the title is undefined; an empty string would be shown
	// as it is.
	const { pushPermissionStatus, title = texts.title, onClose } = route.params.question.value;
	const shared = getPermissionStyles(useTheme());
	const close = useCloseScreen();
	// An accepted question therefore gets an extra "cancel" entry from here, while a "cancel"
	// answer gets none, which keeps it from being logged here a second time.
	const { allow, notNow } = useNotificationAnswers(pushPermissionStatus, texts.accept, (answer) => {
		// The analytics count every way to leave this screen as a "cancel", too.
		if (answer !== 'cancel') logAnswer('cancel');
		close();
		// Runs after the call that closes this screen, so that whatever the opener does next comes
		// second. The callback is optional.
		onClose?.();
	});
	// Spread after the props from the hook, so these values win over any of the same name. The
	// allow button gets no text here and relies on the label that comes with its props.
	const button = { hasTransparentBackground: true, style: styles.button };
	return (
		<SafeAreaView
			edges={['top', 'bottom']}
			style={shared.screen}
			testID={TestIDGenerator.NotificationPermission.container}
		>
			<View style={[shared.column, styles.content]}>
				<Text accessibilityRole="header" style={shared.title}>
					{title}
				</Text>
				<RingingBell />
				<Text style={[shared.text, styles.caption]}>{texts.caption}</Text>
			</View>
			<View style={[styles.line, shared.line]} />
			<View style={styles.bar}>
				<Button {...notNow} {...button} text={texts.cancel} textStyle={shared.text} />
				<View style={[styles.divider, shared.line]} />
				<Button {...allow} {...button} textStyle={shared.buttonText} />
			</View>
		</SafeAreaView>
	);
}

const styles = StyleSheet.create({
	content: { gap: Space.xl, justifyContent: 'center', paddingHorizontal: Space.l },
	caption: { textAlign: 'center' },
	line: { alignSelf: 'stretch', height: 1 },
	bar: { alignSelf: 'stretch', flexDirection: 'row', minHeight: 50 },
	button: { flex: 1, paddingVertical: Space.m },
	divider: { width: 1 },
});

/**
 * The pictures are drawn in the order of the JSX: the rays come first and lie beneath the bell,
 * the sound waves come later and lie above it.
 */
const { bell, lines, soundLeft, soundRight } = Images.permissions;

/** A bell with sound waves and rays. */
function RingingBell() {
	return (
		<View style={bellStyles.box}>
			<Picture source={lines} style={bellStyles.behind} />
			<Picture source={bell} />
			<Picture source={soundLeft} style={[bellStyles.behind, bellStyles.left]} />
			<Picture source={soundRight} style={[bellStyles.behind, bellStyles.right]} />
		</View>
	);
}

/**
 * Absolute children without offsets are still centred by the box, so the waves start at its middle
 * and move 34 to each side. In a box 120 wide their centres end up at 26 and 94.
 */
const bellStyles = StyleSheet.create({
	box: {
		alignItems: 'center',
		alignSelf: 'center',
		height: 120,
		justifyContent: 'center',
		width: 120,
	},
	behind: { position: 'absolute' },
	left: { transform: [{ translateX: -34 }] },
	right: { transform: [{ translateX: 34 }] },
});
