/*
 * Animates a card between its full look and a slightly dimmed, smaller one, driven by a store of
 * visible indices. Each card selects only its own yes or no from that store, so scrolling renders
 * just the cards whose answer changes.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useStore } from 'zustand';
import { onUILayer } from '../motion/onUILayer';
import type { PlacesInView } from './useItemsInView';

interface Props {
	/** Index in the list. */
	place: number;
	inView: PlacesInView;
	duration?: number;
	style?: StyleProp<ViewStyle>;
	children: ReactNode;
}

/** Fades and scales a card up when it is scrolled into view. */
export function FadedAtEdges({ place, inView, duration = 50, style, children }: Props) {
	// Before the list's first report `places` is undefined and the card counts as visible, so it
	// starts at full size instead of growing.
	const isInView = useStore(inView, ({ places }) => places?.includes(place) ?? true);
	const [opacity] = useState(() => new Animated.Value(isInView ? 1 : 0.8));
	const [scale] = useState(() => new Animated.Value(isInView ? 1 : 0.95));
	useEffect(() => {
		const move = Animated.parallel([
			Animated.timing(opacity, { toValue: isInView ? 1 : 0.8, duration, ...onUILayer }),
			Animated.spring(scale, { toValue: isInView ? 1 : 0.95, ...onUILayer }),
		]);
		move.start();
		return () => move.stop();
	}, [isInView, duration, opacity, scale]);
	return (
		<Animated.View style={[style, { opacity, transform: [{ scale }] }]}>{children}</Animated.View>
	);
}
