import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { onUILayer } from '@/ui/motion/onUILayer';
import type { PricePrediction } from '../../model/PricePrediction';
import { PricePredictionDrawer } from './PricePredictionDrawer';

interface Props {
	prediction: PricePrediction;
	isOpen: boolean;
	onOpenChange: (isOpen: boolean) => void;
}

/** The drawer over the list, which darkens while the drawer is pulled up. */
export function PriceAdvice({ prediction, isOpen, onOpenChange }: Props) {
	const { width } = useWindowDimensions();
	const [opacity] = useState(() => new Animated.Value(0));
	useEffect(() => {
		Animated.timing(opacity, { toValue: isOpen ? 0.6 : 0, duration: 250, ...onUILayer }).start();
	}, [isOpen, opacity]);

	return (
		<>
			<Animated.View
				style={[
					StyleSheet.absoluteFill,
					styles.shade,
					{ opacity, pointerEvents: isOpen ? 'auto' : 'none' },
				]}
			>
				<Pressable accessible={false} onPress={() => onOpenChange(false)} style={styles.fill} />
			</Animated.View>
			<PricePredictionDrawer
				isExpanded={isOpen}
				onExpandedChange={onOpenChange}
				prediction={prediction}
				width={width}
			/>
		</>
	);
}

const styles = StyleSheet.create({
	shade: { backgroundColor: 'black' },
	fill: { flex: 1 },
});
