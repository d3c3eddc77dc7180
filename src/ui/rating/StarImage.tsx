/*
 * Maps a hotel's class to a picture of stars with a label for it.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';
import type { PictureSource } from '../images/PictureSource';

const { hotels } = Images;

const pictures = new Map<number | null | undefined, PictureSource>([
	[1, hotels.rateStar1],
	[1.5, hotels.rateStar1_5],
	[2, hotels.rateStar2],
	[2.5, hotels.rateStar2_5],
	[3, hotels.rateStar3],
	[3.5, hotels.rateStar3_5],
	[4, hotels.rateStar4],
	[4.5, hotels.rateStar4_5],
	[5, hotels.rateStar5],
]);

/** A hotel's class; nothing for one that has none. */
export function StarImage({
	stars,
	style,
}: {
	stars?: number | null;
	style?: StyleProp<ViewStyle>;
}) {
	// The lookup needs an exact key: 4.5 has a picture, but 3.2, null and undefined find none, so
	// nothing is rendered.
	const picture = pictures.get(stars);
	return picture && <Picture source={picture} label={`${stars} ★`} style={style} />;
}
