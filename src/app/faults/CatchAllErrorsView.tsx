/*
 * Replaces crashed screens with an apology and a restart button, and looks for an update as soon
 * as it appears. In developer mode it adds the error message and a button that copies it. The page
 * follows the theme, while the buttons keep fixed colours.
 */
import { useEffect, useState } from 'react';
import {
	ScrollView,
	type StyleProp,
	StyleSheet,
	Text,
	TouchableOpacity,
	View,
	type ViewStyle,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Config } from '@/core/config/Config';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { clipboard } from '@/platform/links/clipboard';
import { scriptUpdates } from '@/platform/services/scriptUpdates';
import type { ErrorFallbackProps } from '@/ui/errors/ErrorBoundary';
import { Colors } from '@/ui/theme/Colors';
import { Roles, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { updateScripts } from '@/ui/updates/updateScripts';

/** Shown when the screens have crashed. Only developers see the error. */
export function CatchAllErrorsView({ error }: ErrorFallbackProps) {
	// In this component `styles` means the themed set; `PillButton` uses the fixed set of the same
	// name at the end.
	const styles = getStyles(useTheme());
	// Read once, on mounting, so a later change of the setting doesn't show until the view is
	// mounted anew.
	const [isDeveloperMode] = useState(() => Config.getBooleanValue('isDeveloperMode'));
	// The last update may have brought the crash, and the home tab, which looks for the next one, can't
	// open. The restart below starts what this finds.
	useEffect(() => {
		updateScripts({ onStatus() {} });
	}, []);
	// In developer mode the empty view above and the message below share the free height. If 500
	// points are left for both, the message starts from its basis of 300 and the other 200 are
	// halved: 100 above, 400 below. Otherwise neither exists and the title and button are centred.
	return (
		<SafeAreaView style={styles.screen}>
			{isDeveloperMode && <View style={styles.half} />}
			<Text accessibilityRole="header" style={styles.title}>
				{LocalizedStrings.errorView.title}
			</Text>
			<PillButton
				onPress={restart}
				style={styles.restart}
				text={LocalizedStrings.errorView.button}
			/>
			{isDeveloperMode && (
				<>
					<PillButton
						onPress={() => clipboard.setText(error.message)}
						style={styles.copy}
						text="Copy Error Message"
					/>
					<ScrollView contentContainerStyle={styles.messageContent} style={styles.message}>
						<Text style={styles.messageText}>{error.message}</Text>
					</ScrollView>
				</>
			)}
		</SafeAreaView>
	);
}

function restart() {
	// A screen that waits for an update may have blocked restarts.
	scriptUpdates.allowRestarts();
	// Has to follow `allowRestarts`, or a block left behind by a screen could still hold.
	scriptUpdates.restart('always');
}

const getStyles = themedStyle(Roles, ({ page, text, mutedText }) =>
	StyleSheet.create({
		screen: {
			alignItems: 'center',
			backgroundColor: page,
			flex: 1,
			justifyContent: 'center',
		},
		half: { flex: 1 },
		title: {
			...Typography.title,
			color: text,
			marginBottom: 15,
			marginHorizontal: 30,
			textAlign: 'center',
		},
		restart: { backgroundColor: Colors.paleGrey },
		copy: { backgroundColor: Colors.sky },
		message: { alignSelf: 'stretch', flexBasis: 300, flexGrow: 1, flexShrink: 1, marginTop: 8 },
		messageContent: { padding: 20 },
		messageText: { ...Typography.body2, color: mutedText, textAlign: 'center' },
	}),
);

interface Props {
	text: string;
	style: StyleProp<ViewStyle>;
	onPress: () => void;
}

/**
 * The caller's `style` comes last, so it wins over the pill's own values.
 */
function PillButton({ text, style, onPress }: Props) {
	return (
		<TouchableOpacity
			accessibilityRole="button"
			activeOpacity={0.7}
			hitSlop={6}
			onPress={onPress}
			style={[styles.pill, style]}
		>
			<Text style={styles.text}>{text}</Text>
		</TouchableOpacity>
	);
}

const styles = StyleSheet.create({
	pill: { borderRadius: 16, marginTop: 8, paddingHorizontal: 16, paddingVertical: 8 },
	text: { ...Typography.body, color: Colors.marine },
});
