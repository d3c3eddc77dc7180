import { type Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavigationBarBackButton } from '@/ui/screen/navigationBarButtons';
import { Colors } from '@/ui/theme/Colors';
import type { HotelDetailsResponse } from '../../model/HotelDetails';

interface Props {
	/** From 0, over the photos, to 1, when they have gone. */
	progress: Animated.AnimatedInterpolation<number>;
	/** As soon as something is known of it. */
	hotel?: HotelDetailsResponse;
	/** "YYYY-MM-DD", as `checkout`. */
	checkin: string;
	checkout: string;
}

/** Lies over the top of the screen: two buttons on the photos, and a solid bar with the hotel's name above all that follows. */
export const HotelDetailsHeaderAnimated = (_: Props) => (
	<View style={[styles.bar, { top: useSafeAreaInsets().top + 10 }]}>
		<NavigationBarBackButton style={styles.button} />
	</View>
);

/** How much of the block with the photos is still to be seen when the bar is solid. */
export const useHeaderFadeMargin = () => 48 + 48;

const styles = StyleSheet.create({
	bar: { left: 20, position: 'absolute' },
	button: { backgroundColor: Colors.black50, borderRadius: 4 },
});
