/*
 * Swings a bell about its top edge with a spring. A touch raises a counter, the counter reruns the
 * effect, and the effect starts the spring over on the same animated value.
 */
import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { onUILayer } from '@/ui/motion/onUILayer';
import { Colors } from '@/ui/theme/Colors';
import { isShortScreen } from './isShortScreen';

/** Rings once by itself, and whenever it is touched. */
export function SwingingBell() {
	const isShort = isShortScreen(useWindowDimensions().height);
	const [touches, setTouches] = useState(0);
	const [swing] = useState(() => new Animated.Value(0));

	useEffect(() => {
		// A touch in the middle of a swing starts again from the upright position.
		swing.setValue(0);
		// Critical damping is 2 × √(70 × 1), about 16.7, so a damping of 25 brings the value to 1
		// without overshooting: the bell turns once to each side and rests.
		const ring = Animated.spring(swing, {
			toValue: 1,
			delay: touches === 0 ? 500 : 0,
			stiffness: 70,
			damping: 25,
			mass: 1,
			...onUILayer,
		});
		ring.start();
		return () => ring.stop();
	}, [swing, touches]);

	const rotate = swing.interpolate({
		inputRange: [0, 0.25, 0.5, 0.75, 1],
		outputRange: ['0deg', '-30deg', '0deg', '30deg', '0deg'],
	});
	const size = isShort ? 50 : 70;
	const room = isShort ? 20 : 30;
	return (
		<Pressable
			accessible={false}
			tabIndex={-1}
			onPressIn={() => setTouches(touches + 1)}
			style={[styles.disc, { borderRadius: size, padding: room }]}
		>
			<Animated.View style={[styles.hanging, { transform: [{ rotate }] }]}>
				<Picture size={size} source={Images.permissionsColor.bell} />
			</Animated.View>
		</Pressable>
	);
}

const styles = StyleSheet.create({
	disc: { backgroundColor: `${Colors.clearBlueTwo}1f`, marginVertical: 12 },
	hanging: { transformOrigin: 'top' },
});
