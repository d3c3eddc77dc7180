/*
 * Wraps a promotion in a scroll view and measures both the room and the content. If the content is
 * higher, scrolling is turned on and a fade covers the top edge.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

interface Props {
	/** As #rrggbb. */
	background: string;
	children: ReactNode;
}

/** Fills what is left of the screen, and scrolls only where the promotion is higher than that. */
export function ScrollablePromotion({ background, children }: Props) {
	const [place, setPlace] = useState(0);
	const [content, setContent] = useState(0);
	// Equal heights do not count, nor does the start, when both are 0.
	const isTooHigh = content > place;
	return (
		<View style={[styles.place, { backgroundColor: background }]}>
			<ScrollView
				onContentSizeChange={(_, height) => setContent(height)}
				onLayout={({ nativeEvent }) => setPlace(nativeEvent.layout.height)}
				scrollEnabled={isTooHigh}
				showsVerticalScrollIndicator={false}
			>
				{children}
			</ScrollView>
			{isTooHigh && <LinearGradient colors={[background, `${background}00`]} style={styles.fade} />}
		</View>
	);
}

/**
 * The fade takes no touches, so a drag that begins on it still scrolls.
 */
const styles = StyleSheet.create({
	place: { flex: 1 },
	fade: { height: 20, left: 0, pointerEvents: 'none', position: 'absolute', right: 0, top: 0 },
});
