/*
 * Draws the notice held in the `useNotice` store as a strip that slides in from the top edge,
 * stays for its `duration` and slides out again. A timer or a tap starts the way out, and the end
 * of that animation clears the store, which unmounts the strip. Each strip has its own animated
 * value, timer and status bar entry.
 */
import { useEffect, useState } from 'react';
import { AccessibilityInfo, Animated, Pressable, StyleSheet, Text } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { AboveScreens } from '@/platform/screen/AboveScreens';
import { statusBar } from '@/platform/screen/statusBar';
import { onUILayer } from '../motion/onUILayer';
import { Colors } from '../theme/Colors';
import { Typography } from '../theme/theme';
import { type Notice, useNotice } from './showNotice';

/** Renders the messages of `showNotice`. */
export function Notices() {
	const { count, notice } = useNotice();
	return (
		notice && (
			// Mounted again for each notice: a screen may have opened above the last one.
			<AboveScreens key={count}>
				<Strip {...notice} />
			</AboveScreens>
		)
	);
}

function Strip({ message, kind, duration }: Notice) {
	const [presence] = useState(() => new Animated.Value(0));
	useEffect(() => statusBar.push({ isHidden: true }), []);
	// Browsers read out the "alert" by themselves.
	useEffect(() => AccessibilityInfo.announceForAccessibility(message), [message]);
	useEffect(() => {
		moveTo(presence, 1).start();
		// The 225 ms of the entry come first, so the default 1850 ms starts the exit at 2075 ms.
		const timer = setTimeout(() => leave(presence), 225 + duration);
		// Without this, the timer of a replaced strip would go on to clear the notice that follows
		// it.
		return () => clearTimeout(timer);
	}, [presence, duration]);

	const { backgroundColor, color } = looks[kind];
	const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [-100, 0] });
	return (
		<Animated.View
			role="alert"
			style={[styles.strip, { backgroundColor, opacity: presence, transform: [{ translateY }] }]}
		>
			<Pressable accessible={false} onPress={() => leave(presence)} style={styles.content}>
				<Text style={[styles.message, { color }]}>{message}</Text>
			</Pressable>
		</Animated.View>
	);
}

/**
 * The timer in `Strip` counts on these 225 ms.
 */
const moveTo = (presence: Animated.Value, toValue: number) =>
	Animated.timing(presence, { toValue, duration: 225, ...onUILayer });

/**
 * A second tap interrupts the first exit, whose callback then gets `finished` false; the store is
 * emptied when an exit completes.
 */
const leave = (presence: Animated.Value) =>
	moveTo(presence, 0).start(
		({ finished }) => finished && useNotice.setState({ notice: undefined }),
	);

const looks = {
	info: { backgroundColor: Colors.aliceBlue, color: Colors.marine },
	success: { backgroundColor: Colors.green, color: Colors.white },
	failure: { backgroundColor: Colors.lipstick, color: Colors.white },
} satisfies Record<Notice['kind'], object>;

const { hasNotch, isAndroid, navigationBar } = DeviceProfile;

const styles = StyleSheet.create({
	strip: { left: 0, position: 'absolute', right: 0, top: 0, zIndex: 99 },
	content: {
		paddingBottom: 15,
		paddingHorizontal: 20,
		paddingTop: 15 + (isAndroid ? 10 : 0) + (hasNotch ? navigationBar.statusBarHeight : 0),
	},
	message: { ...Typography.heading, textAlign: 'center' },
});
