/*
 * Draws a white disc with the number of objects it stands for, placed on the map as one marker.
 * The disc grows into view when the marker mounts, and its size depends on the count.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { MapMarker } from '@/platform/maps/MapMarker';
import { onUILayer } from '@/ui/motion/onUILayer';
import { Colors } from '@/ui/theme/Colors';
import { Fonts } from '@/ui/theme/theme';

interface Props {
	count: number;
	latitude: number;
	longitude: number;
	onPress: () => void;
	testID: string;
}

/**
 * The first count that gets the large disc: 24 is drawn 36 wide and 25 is drawn 50 wide. The
 * corner radius of 25 is half of the larger side, so both are round.
 */
const LARGE_FROM = 25;

/** The marker of a group of objects. */
export function Cluster({ count, latitude, longitude, onPress, testID }: Props) {
	const scale = usePopIn();
	const side = count < LARGE_FROM ? 36 : 50;
	return (
		<MapMarker
			accessibilityLabel={String(count)}
			coordinate={{ latitude, longitude }}
			look={String(count)}
			onPress={onPress}
			testID={testID}
		>
			<Animated.View style={[styles.disc, { height: side, transform: [{ scale }], width: side }]}>
				<Text style={styles.count}>{count}</Text>
			</Animated.View>
		</MapMarker>
	);
}

/** Not animated on Android, whose maps draw a new marker as a still picture. */
function usePopIn() {
	// Created once in the state's initializer, so renders with a new count keep the same value and
	// don't restart the animation.
	const [scale] = useState(() => new Animated.Value(DeviceProfile.isAndroid ? 1 : 0));
	useEffect(() => {
		if (DeviceProfile.isAndroid) return;
		const grow = (toValue: number, duration: number) =>
			Animated.timing(scale, { toValue, duration, ...onUILayer });
		// Overshoots to 1.2 in 400 ms and settles at 1 in another 100 ms.
		const pop = Animated.sequence([grow(1.2, 400), grow(1, 100)]);
		pop.start();
		// Ends a running animation when the marker leaves the map.
		return () => pop.stop();
	}, [scale]);
	return scale;
}

const styles = StyleSheet.create({
	disc: {
		alignItems: 'center',
		backgroundColor: Colors.white,
		borderColor: Colors.border,
		borderRadius: 25,
		borderWidth: 1,
		boxShadow: '0 1px 3px rgba(0, 0, 0, 0.25)',
		justifyContent: 'center',
		opacity: 0.9,
	},
	count: { color: Colors.clusterText, fontFamily: Fonts.medium, fontSize: 14 },
});
