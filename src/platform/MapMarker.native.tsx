import { useEffect, useState } from 'react';
import { Platform, View } from 'react-native';
import { Marker } from 'react-native-maps';
import type { MapMarkerProps } from './contracts/MapSurface';

/** Long enough for the content to be laid out and drawn once. */
const pictureTime = 100;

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
	// A marker that follows its content all the time slows the whole map down.
	const [drawnLook, setDrawnLook] = useState<string>();
	useEffect(() => {
		const timer = setTimeout(() => setDrawnLook(look), pictureTime);
		return () => clearTimeout(timer);
	}, [look]);

	const [height, setHeight] = useState(0);
	const isAtBottom = anchor === 'bottom';

	return (
		<Marker
			coordinate={coordinate}
			anchor={{ x: 0.5, y: isAtBottom ? 1 : 0.5 }}
			// Apple's maps know no anchor, only a shift of the centre.
			centerOffset={Platform.OS === 'ios' && isAtBottom ? { x: 0, y: -height / 2 } : undefined}
			zIndex={zIndex}
			testID={testID}
			accessibilityLabel={accessibilityLabel}
			tracksViewChanges={drawnLook !== look}
			onPress={(event) => {
				event.stopPropagation();
				onPress?.();
			}}
		>
			<View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{children}</View>
		</Marker>
	);
}
