import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { type LayoutChangeEvent, Pressable, useWindowDimensions, View } from 'react-native';
import type { HotelRatings } from '@/core/hotels/HotelResult';
import { preloadScreen } from '@/navigation/preloadScreen';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { prefetchImages } from '@/ui/remoteImages/ImageURLHelper';
import { RemoteImage } from '@/ui/remoteImages/RemoteImage';
import { useGallery } from '../../data/gallery';
import { photoCounter } from '../../model/gallery';
import { HotelRatingOverlay } from './HotelRatingOverlay';
import { PhotoPager } from './PhotoPager';

interface Props {
	/** URLs without duplicates. */
	photos: readonly string[];
	ratings: HotelRatings;
	/** Galleries with the same id show the same photo. */
	gallerySyncId: string;
	/** Receives the photos that could be loaded. */
	onOpenGallery: (index: number, photos: readonly string[]) => void;
	/** Receives the layout of the photos and `children` together. */
	onLayout: (event: LayoutChangeEvent) => void;
	/** Rendered below the photos. */
	children: ReactNode;
}

const HEIGHT = 292;

/** How many photos are loaded in advance. */
const AHEAD = 3;

/** A hotel's photos to swipe through, with the guest rating on top. */
export function PhotoHeader({
	photos,
	ratings,
	gallerySyncId,
	onOpenGallery,
	onLayout,
	children,
}: Props) {
	const { width } = useWindowDimensions();
	const gallery = useGallery(photos, { gallerySyncId });
	// Below the full-screen gallery the photos only follow it.
	const isOnTop = useIsFocused();
	usePrefetch(gallery);
	return (
		<View onLayout={onLayout}>
			<View>
				{gallery.photos.length > 0 ? (
					<PhotoPager
						height={HEIGHT}
						index={gallery.index}
						onPage={(index) => isOnTop && gallery.show(index)}
						photos={gallery.photos}
						width={width}
					>
						{(photo, index) => (
							<Pressable
								accessibilityLabel={photoCounter(index, gallery.photos.length)}
								accessibilityRole="button"
								onPress={() => {
									gallery.show(index);
									onOpenGallery(index, gallery.photos);
								}}
								style={({ pressed }) => pressed && { opacity: 0.9 }}
								tabIndex={index === gallery.index ? 0 : -1}
							>
								<RemoteImage
									defaultImage={Images.hotels.roomPlaceholder}
									forceHeight={false}
									height={HEIGHT}
									onImageLoaded={() => {
										// Not earlier: the gallery's large script would delay the photo on show.
										if (index === gallery.index) preloadScreen('PhotoGallery');
									}}
									onImageURLFailure={gallery.drop}
									url={photo}
									width={width}
								/>
							</Pressable>
						)}
					</PhotoPager>
				) : (
					<Picture
						fit="cover"
						source={Images.hotels.roomPlaceholder}
						style={{ height: HEIGHT, width }}
					/>
				)}
				<HotelRatingOverlay ratings={ratings} />
			</View>
			{children}
		</View>
	);
}

function usePrefetch({ photos, index }: ReturnType<typeof useGallery>) {
	// Begins with the photo on show, since its own view only requests it after this effect.
	const urls = photos.slice(index, index + 1 + AHEAD).join('\n');
	useEffect(() => {
		if (urls) prefetchImages(urls.split('\n'));
	}, [urls]);
}
