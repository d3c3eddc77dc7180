import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { RemoteImage } from '@/ui/remoteImages/RemoteImage';
import { usePhotoGestures } from './usePhotoGestures';

interface Props {
	/** URL of the photo. */
	uri: string;
	width: number;
	height: number;
	/** Whether this is the visible photo: the others ignore touches. */
	isActive: boolean;
	/** How far the visible photo has been pulled down, in points. */
	pull: SharedValue<number>;
	onRequestClose: () => void;
	onZoom: (isZoomed: boolean) => void;
	onImageError: (uri: string) => void;
}

/** A photo that can be zoomed, moved while it is zoomed, and pulled down to close the gallery. */
export function PhotoGalleryItemWithGestures({ uri, width, height, onImageError, ...page }: Props) {
	const { gesture, style, wheel } = usePhotoGestures(page);
	return (
		<GestureDetector gesture={gesture} touchAction="pan-x">
			<View ref={wheel} style={[styles.page, !page.isActive && styles.still]}>
				<Animated.View style={style}>
					<RemoteImage
						forceHeight={false}
						height={height}
						onImageURLFailure={onImageError}
						resizeMode="contain"
						url={uri}
						width={width}
					/>
				</Animated.View>
			</View>
		</GestureDetector>
	);
}

const styles = StyleSheet.create({
	page: { flex: 1 },
	still: { pointerEvents: 'none' },
});
