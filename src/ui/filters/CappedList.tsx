import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useKeyboardFrame } from '../keyboard/useKeyboardFrame';
import { Colors, DarkColors } from '../theme/Colors';
import { useTheme } from '../theme/theme';

const MAX_HEIGHT = 400;

/** What stands above and below the list on its sheet, and a strip of the screen behind. */
const AROUND = 260;

/** As high as its rows, up to a limit: from there on it scrolls, and fades out where it goes on. */
export function CappedList({ children }: { children: ReactNode }) {
	const theme = useTheme();
	const window = useWindowDimensions();
	const list = useRef<ScrollView>(null);
	const [contentHeight, setContentHeight] = useState(0);
	const keyboardHeight = useKeyboardFrame()?.height ?? 0;
	const maxHeight = Math.min(MAX_HEIGHT, window.height - keyboardHeight - AROUND);
	const isCapped = contentHeight > maxHeight;

	useEffect(() => {
		const timer = setTimeout(() => list.current?.flashScrollIndicators(), 200);
		return () => clearTimeout(timer);
	}, []);

	return (
		<View>
			<ScrollView
				keyboardShouldPersistTaps="handled"
				ref={list}
				scrollEnabled={isCapped}
				style={{ flexGrow: 0, maxHeight }}
			>
				<View onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}>
					{children}
				</View>
				{isCapped && <View style={styles.end} />}
			</ScrollView>
			{isCapped && (
				<LinearGradient colors={fades[theme]} locations={[0, 0.8]} style={styles.fade} />
			)}
		</View>
	);
}

const fades = {
	light: [`${Colors.white}00`, Colors.white],
	dark: [`${DarkColors.white}00`, DarkColors.white],
} as const;

const styles = StyleSheet.create({
	/** Room for the last row to rise out of the fade. */
	end: { height: 45 },
	fade: { bottom: 0, height: 90, left: 0, pointerEvents: 'none', position: 'absolute', right: 0 },
});
