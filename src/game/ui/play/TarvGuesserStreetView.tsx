/*
 * Shows a place in two ways, as still pictures to tap through or as a web page with a panorama.
 * The pictures keep their own position in the list, while the panorama starts from a given
 * position and is later moved by scripts sent through its ref.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { WebFrameHandle } from '@/platform/contracts/WebFrame';
import { WebFrame } from '@/platform/views/WebFrame';
import { RemoteImage } from '@/ui/remoteImages/RemoteImage';
import type { Game } from '../../model/games';
import { panoramaPage } from '../../model/pages';

const { title } = LocalizedStrings.tarvguesser.tutorial;

interface PicturesProps {
	imageURLs: readonly string[];
	onStreetViewLoaded: () => void;
}

/** Pictures of the street. Tapping the left or right side shows the previous or next one. */
export function TarvGuesserStreetView({ imageURLs, onStreetViewLoaded }: PicturesProps) {
	const { width } = useWindowDimensions();
	// Right taps minus left taps, so it can be negative or exceed the list; it is wrapped only
	// when a picture is chosen. With 3 pictures, one tap on the left gives -1, and ((-1 % 3) + 3)
	// % 3 = 2, the last one.
	const [directionTaps, setDirectionTaps] = useState(0);
	const { length } = imageURLs;
	return (
		<Pressable
			disabled={length < 2}
			onPress={({ nativeEvent }) =>
				setDirectionTaps(directionTaps + (nativeEvent.pageX > width / 2 ? 1 : -1))
			}
			style={styles.fill}
		>
			<RemoteImage
				forceHeight={false}
				label={title}
				onImageLoaded={onStreetViewLoaded}
				style={styles.fill}
				url={imageURLs[((directionTaps % length) + length) % length]}
			/>
		</Pressable>
	);
}

interface PanoramaHandle {
	changePosition: (position: Game['location']) => void;
}

interface PanoramaProps {
	initialPosition?: Game['location'];
	ref?: Ref<PanoramaHandle>;
}

/** A rotating street view, where the map service has one. */
export function TarvGuesserPanorama({ initialPosition, ref }: PanoramaProps) {
	const page = useRef<WebFrameHandle>(null);
	// The frame is looked up when the method is called, so a call while no frame is mounted does
	// nothing.
	useImperativeHandle(ref, () => ({
		changePosition: ({ lat, lng }) => page.current?.runScript(`updatePosition(${lat}, ${lng})`),
	}));
	return (
		<WebFrame
			isScrollable={false}
			ref={page}
			showsLoading
			source={{ html: panoramaPage(initialPosition) }}
			style={styles.fill}
			title={title}
		/>
	);
}

const styles = StyleSheet.create({ fill: { height: '100%', width: '100%' } });
