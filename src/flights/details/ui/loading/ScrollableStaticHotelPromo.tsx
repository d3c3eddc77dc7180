/*
 * Puts the static hotel promotion into a scroll view that fills its place. Two layout events
 * report the heights, and their comparison switches both scrolling and the fade at the top.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/theme/Colors';
import { DarkColors } from '@/ui/theme/DarkColors';
import { useTheme } from '@/ui/theme/useTheme';
import { StaticHotelPromo } from './StaticHotelPromo';

/** Scrolls only where the promotion is higher than its place. */
export function ScrollableStaticHotelPromo({ hotelIndex }: { hotelIndex?: number }) {
	const [place, setPlace] = useState(0);
	const [content, setContent] = useState(0);
	// The fade starts in the theme's own white and ends in the same colour with "00" appended as
	// alpha, which requires the form #rrggbb.
	const { white } = useTheme() === 'dark' ? DarkColors : Colors;
	// False until both are measured, unless the content reports first.
	const isTooHigh = content > place;
	return (
		<View style={styles.place}>
			<ScrollView
				onContentSizeChange={(_, height) => setContent(height)}
				onLayout={({ nativeEvent }) => setPlace(nativeEvent.layout.height)}
				scrollEnabled={isTooHigh}
				showsVerticalScrollIndicator={false}
			>
				<StaticHotelPromo hotelIndex={hotelIndex} />
			</ScrollView>
			{isTooHigh && <LinearGradient colors={[white, `${white}00`]} style={styles.fade} />}
		</View>
	);
}

const styles = StyleSheet.create({
	place: { flex: 1 },
	fade: { height: 20, left: 0, pointerEvents: 'none', position: 'absolute', right: 0, top: 0 },
});
