import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { onUILayer } from '@/ui/theme/onUILayer';
import type { PricePrediction } from '../../model/prediction/PricePrediction';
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

	const toggle = (isExpanded: boolean) => {
		AnalyticsHelper.addTapButtonEvent(
			isExpanded ? 'show_prediction' : 'hide_prediction',
			'Flights',
		);
		onOpenChange(isExpanded);
	};
	return (
		<>
			<Animated.View
				style={[
					StyleSheet.absoluteFill,
					styles.shade,
					{ opacity, pointerEvents: isOpen ? 'auto' : 'none' },
				]}
			>
				<Pressable accessible={false} onPress={() => toggle(false)} style={styles.fill} />
			</Animated.View>
			<PricePredictionDrawer
				isExpanded={isOpen}
				onExpandedChange={toggle}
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
