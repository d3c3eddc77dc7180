import { useRef } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '../images/Images';
import { RemoteImage } from '../remoteImages/RemoteImage';
import { Colors } from '../theme/Colors';

interface Props {
	/** URLs; the first that loads is shown. */
	photos: readonly string[];
	height: number;
	onShow?: (photo: string) => void;
	/** Phones write the note that this isn't the hotel itself in capitals. */
	hasCapitals?: boolean;
	/** For cards that cover the photo's lower edge. */
	captionStyle?: StyleProp<TextStyle>;
	style?: StyleProp<ViewStyle>;
}

/** The first photo of a hotel that loads, or a picture of some room. */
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

/**
 * Remembers the visible photo, to pass it on when the hotel is opened. Lists reuse a card for other
 * hotels.
 */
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
