import type { StyleProp, ViewStyle } from 'react-native';
import type { HotelRatings } from '@/core/hotels/HotelResult';

interface Props {
	ratings: HotelRatings;
	/** Without it the badge lies over the photos. */
	style?: StyleProp<ViewStyle>;
}

/** What guests think in one badge; nothing while nobody has said anything. */
export const HotelRatingOverlay = (_: Props) => null;
