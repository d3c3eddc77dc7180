/*
 * Drops tinted copies of one picture over the screen, then fades out the whole layer. The pieces
 * are made once, and each derives its movement and turns from a single clock that runs from 0 to
 * 1, so nothing needs to render again while they fall.
 */
import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { useAnimatedNumber } from '@/ui/motion/useAnimatedNumber';
import { makeConfetti, type ConfettiPiece as Piece, pathOf, turnsOf } from '../../model/confetti';

interface Props {
	image: PictureSource;
	imageSize: { width: number; height: number };
	colors: readonly string[];
}

/** Falls once over the whole screen, without blocking touches. */
export function Confetti({ image, imageSize, colors }: Props) {
	const { width, height } = useWindowDimensions();
	// Kept in state so that a later render, for example after a rotation, does not deal new pieces
	// in the middle of the fall.
	const [pieces] = useState(() => makeConfetti(width, imageSize.width));
	// Stays at 1 for 10 seconds, then reaches 0 within one more, wherever the pieces are by then.
	const opacity = useAnimatedNumber(0, { from: 1, delay: 10_000, duration: 1000 });
	return (
		<Animated.View aria-hidden style={[styles.layer, { opacity }]}>
			{pieces.map((piece, index) => (
				<ConfettiPiece
					depth={height * 2}
					key={piece.xVel}
					piece={piece}
					room={width - imageSize.width}
				>
					<Picture source={image} style={imageSize} tint={colors[index % colors.length]} />
				</ConfettiPiece>
			))}
		</Animated.View>
	);
}

interface PieceProps {
	piece: Piece;
	/** Points to fall. */
	depth: number;
	/** The largest distance from the left edge. */
	room: number;
	children: ReactNode;
}

/** Computes the whole path in advance, so that the animation runs without JavaScript. */
function ConfettiPiece({ piece, depth, room, children }: PieceProps) {
	// In seconds: 1600 points at a `yVel` of 200 take 8. The clock wants milliseconds, hence the
	// factors of 1000.
	const duration = depth / piece.yVel;
	const clock = useAnimatedNumber(1, {
		from: 0,
		delay: piece.delay * 1000,
		duration: duration * 1000,
	});
	const [transform] = useState(() => {
		// These times are read against the clock, so they are shares of the fall and not seconds.
		const path = pathOf(piece, duration, room);
		const turns = turnsOf(piece, duration);
		const rotate = clock.interpolate({ inputRange: turns.times, outputRange: turns.angles });
		const translateX = clock.interpolate({ inputRange: path.times, outputRange: path.places });
		const translateY = clock.interpolate({
			inputRange: [0, 1],
			outputRange: [piece.y, piece.y + depth],
		});
		// The moves come before the turns, because a turn placed first would also tilt the
		// directions in which the piece moves.
		return [
			{ translateX },
			{ translateY },
			{ rotateX: rotate },
			{ rotateY: rotate },
			{ rotateZ: rotate },
		];
	});
	return <Animated.View style={[styles.piece, { transform }]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
	layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
	piece: { left: 0, position: 'absolute', top: -200 },
});
