import { useRef } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '../images/Images';
import { RemoteImage } from '../remoteImages/RemoteImage';
import { Colors } from '../theme/Colors';

interface Props {
	/** Addresses; the first that can be had is shown. */
	photos: readonly string[];
	height: number;
	onShow?: (photo: string) => void;
	/** Phones write in capitals that this is not the hotel itself. */
	hasCapitals?: boolean;
	/** Where something else lies over the photo's lower edge. */
	captionStyle?: StyleProp<TextStyle>;
	style?: StyleProp<ViewStyle>;
}

/** A hotel's best photo, or a picture of some room. */
export const HotelPhoto = ({
	photos,
	height,
	onShow,
	hasCapitals = false,
	captionStyle,
	style,
}: Props) => {
	const { roomImageMayVary } = LocalizedStrings.hotel;
	return (
		<RemoteImage
			defaultImage={Images.hotels.roomPlaceholder}
			height={height}
			onImageLoaded={onShow}
			placeholderImageText={hasCapitals ? inCapitals(roomImageMayVary) : roomImageMayVary}
			placeholderImageTextStyle={[styles.caption, captionStyle]}
			style={[styles.photo, style]}
			urls={photos}
		/>
	);
};

/** The photo on show, for whoever opens its hotel. Lists use a card again for other hotels. */
export function useShownPhoto([first]: readonly string[]) {
	const shown = useRef<{ first?: string; photo: string }>(undefined);
	return {
		setShown: (photo: string) => {
			shown.current = { first, photo };
		},
		getShown: () => (shown.current?.first === first ? shown.current?.photo : undefined),
	};
}

const styles = StyleSheet.create({
	photo: { width: 'auto' },
	caption: {
		bottom: 12,
		color: Colors.marine,
		fontSize: 11,
		paddingHorizontal: 8,
		position: 'absolute',
		textAlign: 'center',
	},
});
