import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button } from '../buttons/Button';
import { AdjustedKeyboardAvoidingView } from '../keyboard/AdjustedKeyboardAvoidingView';
import { Colors, DarkColors } from '../theme/Colors';
import { AlertStyle } from '../theme/Style';
import { themedStyle, useTheme } from '../theme/theme';
import { FiltersHeader } from './FiltersHeader';

interface Props {
	/** Absent while there is nothing to reset. */
	onReset?: () => void;
	onDone: () => void;
	/** `FilterSection`s. */
	children: ReactNode;
	scrollRef?: Ref<ScrollView>;
	testID?: string;
}

/** What stays in view above the panel: a tap there closes it without a change. */
const ABOVE = 44;

/** All filters of a list. Shown in `TALL_SHEET_MODE`. */
export function FiltersPanel({ onReset, onDone, children, scrollRef, testID }: Props) {
	const styles = getStyles(useTheme());
	const { height } = useWindowDimensions();
	const { top, bottom } = useSafeAreaInsets();
	const size = DeviceProfile.isPad
		? { flex: 1, paddingTop: top + 20, width: AlertStyle.maxWidth }
		: { height: height - top - ABOVE, paddingTop: 20 };
	return (
		<View style={[styles.panel, size, { paddingBottom: bottom }]} testID={testID}>
			<FiltersHeader onReset={onReset} />
			<AdjustedKeyboardAvoidingView
				keyboardVerticalOffset={DeviceProfile.isPad ? 0 : top + ABOVE}
				style={styles.fill}
			>
				<ScrollView keyboardShouldPersistTaps="handled" ref={scrollRef} style={styles.fill}>
					{children}
				</ScrollView>
				<Button
					onPress={onDone}
					style={styles.done}
					text={LocalizedStrings.suggestions.modal.done}
				/>
			</AdjustedKeyboardAvoidingView>
		</View>
	);
}

const getStyles = themedStyle({ light: Colors.white, dark: DarkColors.white }, (background) =>
	StyleSheet.create({
		panel: {
			backgroundColor: background,
			borderTopLeftRadius: DeviceProfile.isPad ? 0 : 12,
			borderTopRightRadius: DeviceProfile.isPad ? 0 : 12,
			overflow: 'hidden',
		},
		fill: { flex: 1 },
		done: { borderRadius: 2, height: 50, margin: 16 },
	}),
);
