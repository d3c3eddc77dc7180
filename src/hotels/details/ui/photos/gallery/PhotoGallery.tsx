/*
 * Lays a pager of zoomable photos over a black background, with a close button and a counter on
 * top. `useGallery` holds the list and the current index: swiping calls `show`, and a photo that
 * fails to load calls `drop`. Each photo reports back in two ways: zooming it locks the pager, and
 * pulling it down moves the shared value `pull`, which fades the background. If no photo is left,
 * a placeholder takes the pager's place.
 */
import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCloseScreen } from '@/navigation/navigation';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { NavigationBarCloseButton } from '@/ui/screen/navigationBarButtons';
import { usePhotosBeneathStatusBar } from '@/ui/screen/usePhotosBeneathStatusBar';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Radius, Space } from '@/ui/theme/theme';
import { useGallery } from '../../../data/gallery';
import { photoCounter } from '../../../model/gallery';
import type { HotelOverlayRoutes } from '../../../routes';
import { PhotoPager } from '../PhotoPager';
import { PhotoGalleryItemWithGestures } from './PhotoGalleryItemWithGestures';

const { button, list } = TestIDGenerator.Hotels.details.photoGallery;

/** Points that a photo is pulled down until the black background is fully transparent. */
const CLEAR = 300;

/** A hotel's photos in full screen. */
export function PhotoGallery({ route }: { route: RouteProp<HotelOverlayRoutes, 'PhotoGallery'> }) {
	const { width, height } = useWindowDimensions();
	const { top } = useSafeAreaInsets();
	// The route params double as the options of `useGallery`, so a starting index given by the
	// opener arrives here.
	const { photos, index, show, drop } = useGallery(route.params.photos, route.params);
	// Kept as a URL, not an index, because indexes shift when a photo is dropped. The pager is
	// locked only while this is the photo on show; otherwise a finger moving a zoomed photo would
	// also turn the page.
	const [zoomedPhoto, setZoomedPhoto] = useState<string>();
	const close = useCloseScreen();
	usePhotosBeneathStatusBar();
	// Created here because two parties need it: the visible photo writes it and the background
	// reads it. As a shared value it changes without rendering the gallery again.
	const pull = useSharedValue(0);
	// A pull of 150 points gives an opacity of 0.5, and from 300 points on it stays at 0. The
	// header is not part of this view and does not fade.
	const ground = useAnimatedStyle(() => ({ opacity: 1 - Math.min(1, pull.get() / CLEAR) }));
	return (
		<View style={styles.fill}>
			<Animated.View style={[StyleSheet.absoluteFill, styles.ground, ground]} />
			{photos.length > 0 ? (
				<PhotoPager
					hasKeyboard
					height={height}
					index={index}
					isLocked={photos[index] === zoomedPhoto}
					onPage={show}
					photos={photos}
					testID={list}
					width={width}
				>
					{(photo, place) => (
						<PhotoGalleryItemWithGestures
							height={height}
							isActive={place === index}
							onImageError={drop}
							onRequestClose={close}
							onZoom={(isZoomed) => setZoomedPhoto(isZoomed ? photo : undefined)}
							pull={pull}
							uri={photo}
							width={width}
						/>
					)}
				</PhotoPager>
			) : (
				<View style={styles.empty}>
					<Picture
						source={Images.hotels.roomPlaceholder}
						style={{ height: 0.4 * height, width: 0.6 * width }}
					/>
				</View>
			)}
			<View style={[styles.header, { top }]}>
				<NavigationBarCloseButton _testID={button.close} />
				<Text accessibilityRole="header" style={styles.counter}>
					{photoCounter(index, photos.length)}
				</Text>
			</View>
		</View>
	);
}

const styles = StyleSheet.create({
	fill: { flex: 1 },
	ground: { backgroundColor: Colors.black },
	empty: { alignItems: 'center', flex: 1, justifyContent: 'center' },
	/** Keeps the counter readable on bright photos. */
	header: {
		alignItems: 'center',
		backgroundColor: Colors.black50,
		borderRadius: Radius.medium,
		flexDirection: 'row',
		left: 6,
		position: 'absolute',
	},
	counter: { color: Colors.white, fontFamily: Fonts.medium, fontSize: 12, marginRight: Space.m },
});
