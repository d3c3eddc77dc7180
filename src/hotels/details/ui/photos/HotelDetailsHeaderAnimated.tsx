import type { Animated } from 'react-native';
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
export const HotelDetailsHeaderAnimated = (_: Props) => null;

/** How much of the block with the photos is still to be seen when the bar is solid. */
export const useHeaderFadeMargin = () => 48 + 48;
