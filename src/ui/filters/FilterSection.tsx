import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Roles, useTheme } from '../theme/theme';

interface Props {
	header: ReactNode;
	children: ReactNode;
	/** The sheet shows only this filter: its header stays in view while its options scroll. */
	isAlone?: boolean;
}

/** One filter with its options. */
export function FilterSection({ header, children, isAlone }: Props) {
	return (
		<View style={styles.shrinking}>
			{header}
			{isAlone ? <CappedList>{children}</CappedList> : children}
		</View>
	);
}

/** As high as its rows, up to a limit. Beyond it the list scrolls, and fades out at the end. */
function CappedList({ children }: { children: ReactNode }) {
	const { surface } = Roles[useTheme()];
	const list = useRef<ScrollView>(null);
	const [contentHeight, setContentHeight] = useState(0);
	const [height, setHeight] = useState(Number.POSITIVE_INFINITY);
	const isCapped = contentHeight > height + 1;

	useEffect(() => {
		const timer = setTimeout(() => list.current?.flashScrollIndicators(), 200);
		return () => clearTimeout(timer);
	}, []);

	return (
		<View style={styles.shrinking}>
			<ScrollView
				keyboardShouldPersistTaps="handled"
				onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
				ref={list}
				scrollEnabled={isCapped}
				style={styles.list}
			>
				<View onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}>
					{children}
				</View>
				{isCapped && <View style={styles.end} />}
			</ScrollView>
			{isCapped && (
				<LinearGradient
					colors={[`${surface}00`, surface]}
					locations={[0, 0.8]}
					style={styles.fade}
				/>
			)}
		</View>
	);
}

const styles = StyleSheet.create({
	/** When the sheet is too small for the whole section. */
	shrinking: { flexShrink: 1 },
	list: { flexGrow: 0, maxHeight: 400 },
	/** Space to scroll the last row above the fade. */
	end: { height: 45 },
	fade: { bottom: 0, height: 90, left: 0, pointerEvents: 'none', position: 'absolute', right: 0 },
});
