/*
 * Covers the screen with hints until a tap anywhere or a timeout calls `onClose`. It has no state
 * of its own, so the parent must unmount it to make it disappear.
 */
import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Space } from '@/ui/theme/theme';
import { timerSize } from './LevelCountdown';

const { title, timer } = LocalizedStrings.tarvguesser.tutorial;

/** Milliseconds until it closes by itself. */
const duration = 30_000;

/** Explains the first game, whose clock starts when this closes. */
export function Tutorial({ onClose }: { onClose: () => void }) {
	// Places the arrow in proportion to the screen: a height of 840 gives 840 * 7 / 12 - 104 = 386
	// from the top.
	const { height } = useWindowDimensions();
	// Gives the timeout the latest `onClose`. As a dependency of the effect instead, a new
	// function from the parent would restart the 30 seconds.
	const close = useEffectEvent(onClose);
	useEffect(() => {
		const timeout = setTimeout(() => close(), duration);
		// Otherwise a tap would be followed by a second `onClose` when the time is up.
		return () => clearTimeout(timeout);
	}, []);
	return (
		<Pressable accessibilityRole="button" onPress={onClose} style={styles.cover}>
			<Text style={[styles.text, styles.title]}>{title}</Text>
			<Picture
				size={84}
				source={Images.tarvguesser.arrow}
				style={[styles.arrow, { top: (height * 7) / 12 - 104 }]}
			/>
			<Text style={[styles.text, styles.timer]}>{timer}</Text>
			<Picture size={56} source={Images.tarvguesser.hand} style={styles.hand} />
		</Pressable>
	);
}

const styles = StyleSheet.create({
	cover: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.75)' },
	text: {
		color: Colors.white,
		fontFamily: Fonts.bold,
		left: 0,
		paddingHorizontal: Space.l,
		position: 'absolute',
		right: 0,
		textAlign: 'center',
	},
	title: { fontSize: 24, top: 120 },
	timer: { fontSize: 18, top: '70%' },
	/** Points to the clock beside it. */
	arrow: { position: 'absolute', right: timerSize + 24 },
	hand: { bottom: 30, position: 'absolute', right: 20, transform: [{ rotate: '45deg' }] },
});
