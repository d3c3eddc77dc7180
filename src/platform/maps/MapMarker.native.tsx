import { useEffect, useState } from 'react';
import { Platform, View } from 'react-native';
import { Marker } from 'react-native-maps';
import type { MapMarkerProps } from '../contracts/MapSurface';

const isAndroid = Platform.OS === 'android';

/**
 * Milliseconds. Android's maps show markers as images. While `tracksViewChanges` is on, they take a
 * new image every 40 ms, and a last one when it goes off. Switching it off earlier leaves only that
 * one.
 */
const pictureTime = 20;

export function MapMarker({
	coordinate,
	anchor = 'center',
	zIndex,
	testID,
	accessibilityLabel,
	onPress,
	look = '',
	children,
}: MapMarkerProps) {
	const [drawnLook, setDrawnLook] = useState<string>();
	useEffect(() => {
		if (!isAndroid) return;
		const timer = setTimeout(() => setDrawnLook(look), pictureTime);
		return () => clearTimeout(timer);
	}, [look]);

	// Apple's maps have no anchor, only an offset of the centre.
	const [height, setHeight] = useState(0);
	const isShifted = !isAndroid && anchor === 'bottom';

	return (
		<Marker
			coordinate={coordinate}
			anchor={{ x: 0.5, y: anchor === 'bottom' ? 1 : 0.5 }}
			centerOffset={isShifted ? { x: 0, y: -height / 2 } : undefined}
			zIndex={zIndex}
			testID={testID}
			accessibilityLabel={accessibilityLabel}
			tracksViewChanges={drawnLook !== look}
			onPress={(event) => {
				event.stopPropagation();
				onPress?.();
			}}
		>
			<View
				// The map needs exactly one view per marker.
				collapsable={false}
				onLayout={isShifted ? ({ nativeEvent }) => setHeight(nativeEvent.layout.height) : undefined}
			>
				{children}
			</View>
		</Marker>
	);
}
