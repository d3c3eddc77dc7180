import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';
import { onUILayer } from './onUILayer';

/** A chevron that points down, or up when `isTurned`. */
export function TurningChevron({ isTurned }: { isTurned: boolean }) {
	const toValue = isTurned ? 1 : 0;
	const [turn] = useState(() => new Animated.Value(toValue));
	useEffect(() => {
		Animated.timing(turn, {
			toValue,
			duration: 250,
			easing: Easing.linear,
			...onUILayer,
		}).start();
	}, [turn, toValue]);
	const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
	return (
		<Animated.View style={{ transform: [{ rotate }] }}>
			<Picture size={18} source={Images.rewards.chartChevronDown} />
		</Animated.View>
	);
}
