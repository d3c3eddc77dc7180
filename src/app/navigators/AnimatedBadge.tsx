/*
 * Draws a small heart whose scale and opacity tell whether the user has tracked searches. The hook
 * takes the first state from User and then listens on the bus for new counts. It animates two
 * shared values that the component binds to its styles, so a change needs no new render.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { subscribe, unsubscribe } from '@/core/bus/bus';
import { EVENTS_SEARCH_TRACKED } from '@/core/constants/topics';
import { User } from '@/core/user/User';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { onUILayer } from '@/ui/motion/onUILayer';
import { Colors } from '@/ui/theme/Colors';

/** The largest scale of the animation for the first tracked search. */
const MAX_SCALE = 2;

/** The heart on the Trips tab, shown while the user tracks a flight search. */
export function AnimatedBadge({ color }: { color: string }) {
	const { scale, opacity } = useTrackedPresence();
	// Fades in the pink copy only while the heart is larger than normal: at scale 1 it is
	// invisible, at 1.5 half visible, at 2 fully.
	const glow = scale.interpolate({ inputRange: [0, 1, MAX_SCALE], outputRange: [0, 0, 1] });
	return (
		<Animated.View style={[styles.badge, { opacity, transform: [{ scale }] }]}>
			<Picture size={9} source={Images.accounts.favoritesIcon} tint={color} />
			<Animated.View style={[StyleSheet.absoluteFill, { opacity: glow }]}>
				<Picture size={9} source={Images.accounts.favoritesIcon} tint={Colors.darkishPink} />
			</Animated.View>
		</Animated.View>
	);
}

function useTrackedPresence() {
	// The initializer runs once, so later renders keep the same animated values and a running
	// animation isn't lost. Someone who already tracks searches starts at 1, without any
	// animation.
	const [presence] = useState(() => {
		const initial = User.hasFavorites() ? 1 : 0;
		return { scale: new Animated.Value(initial), opacity: new Animated.Value(initial) };
	});

	useEffect(() => {
		let hasTracked = User.hasFavorites();
		// Use the count in the event: the stored one may not be updated yet.
		const subscription = subscribe(EVENTS_SEARCH_TRACKED, ({ number }) => {
			// Compares the result of "number > 0" with the last state. Going from 0 to 1 or from 1
			// to 0 animates, going from 2 to 3 doesn't.
			if (number > 0 === hasTracked) return;
			hasTracked = number > 0;
			const to = (value: Animated.Value, toValue: number, duration: number) =>
				Animated.timing(value, { toValue, duration, ...onUILayer });
			// Appearing overshoots to 2 and settles at 1. Disappearing shrinks to 0 and then
			// returns to scale 1, which goes unseen because the opacity reaches 0 after 200 ms,
			// while the scale is still growing back.
			Animated.parallel([
				Animated.sequence([
					to(presence.scale, hasTracked ? MAX_SCALE : 0, 100),
					to(presence.scale, 1, 300),
				]),
				to(presence.opacity, hasTracked ? 1 : 0, 200),
			]).start();
		});
		return () => unsubscribe(subscription);
	}, [presence]);

	return presence;
}

const styles = StyleSheet.create({
	badge: { position: 'absolute', right: -4, top: -2 },
});
