import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button } from '../buttons/Button';
import { useKeyboardFrame } from '../keyboard/useKeyboardFrame';
import { sheetFrame } from '../popups/sheetModes';
import { Colors, DarkColors } from '../theme/Colors';
import { themedStyle, useTheme } from '../theme/theme';

interface Props {
	onDone: () => void;
	/** One `FilterSection` that `isAlone`. */
	children: ReactNode;
	testID?: string;
}

/** One filter of a list, as high as it needs to be. Shown in `SHEET_MODE`. */
export function SingleFilterPanel({ onDone, children, testID }: Props) {
	const theme = useTheme();
	const styles = getStyles(theme);
	const { bottom } = useSafeAreaInsets();
	const keyboardHeight = useKeyboardFrame()?.height ?? 0;
	// On other systems, and in the middle of a tablet, the whole popup makes room for the keyboard.
	const covered = DeviceProfile.isIOS ? Math.max(bottom, keyboardHeight) : bottom;
	return (
		<View
			style={[
				sheetFrame(theme),
				styles.panel,
				{ paddingBottom: DeviceProfile.isPad ? 0 : covered },
			]}
			testID={testID}
		>
			{children}
			<Button onPress={onDone} style={styles.done} text={LocalizedStrings.suggestions.modal.done} />
		</View>
	);
}

const getStyles = themedStyle({ light: Colors.white, dark: DarkColors.white }, (background) =>
	StyleSheet.create({
		panel: { backgroundColor: background },
		done: { borderRadius: 2, height: 50, margin: 16 },
	}),
);
