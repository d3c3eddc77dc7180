/*
 * Maps `isTurned` to 0 or 1 and that number to an angle, so a change of the prop turns the picture
 * within 250 ms; on mount it already stands at its target.
 */
import { Animated, Easing } from 'react-native';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';
import { useAnimatedNumber } from './useAnimatedNumber';

/** A chevron that points down, or up when `isTurned`. */
export function TurningChevron({ isTurned }: { isTurned: boolean }) {
	const turn = useAnimatedNumber(isTurned ? 1 : 0, { duration: 250, easing: Easing.linear });
	const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
	return (
		<Animated.View style={{ transform: [{ rotate }] }}>
			<Picture size={18} source={Images.rewards.chartChevronDown} />
		</Animated.View>
	);
}
