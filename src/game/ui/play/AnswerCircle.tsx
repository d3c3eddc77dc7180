/*
 * Shows the verdict on an answer in a circle that grows from nothing when it mounts. `isCorrect`
 * picks the colour, icon and words, while `points` is an amount without a sign that only feeds the
 * detail line. The alert role lets screen readers announce the verdict.
 */
import { Animated, Easing, StyleSheet, useWindowDimensions } from 'react-native';
import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { useAnimatedNumber } from '@/ui/motion/useAnimatedNumber';
import { FittedText } from '@/ui/text/FittedText';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Space } from '@/ui/theme/theme';

const texts = LocalizedStrings.tarvguesser.game;

interface Props {
	isCorrect: boolean;
	/** Points won or lost by the answer. */
	points: number;
}

export function AnswerCircle({ isCorrect, points }: Props) {
	const { height } = useWindowDimensions();
	const growth = useAnimatedNumber(1, { from: 0, duration: 400, easing: Easing.elastic(1) });
	// The circle of 220 ends at 198, or at about 168 in windows lower than 700. The elastic easing
	// goes slightly past 1, and as the interpolation isn't clamped, the circle briefly grows
	// beyond its final size.
	const scale = growth.interpolate({
		inputRange: [0, 1],
		outputRange: [0, height < 700 ? 0.765 : 0.9],
	});
	// A function of the points, called below only when they are above 0; a wrong answer that costs
	// nothing shows just the headline.
	const details = isCorrect ? texts.answerCorrect2 : texts.answerWrong2;
	return (
		<Animated.View
			role="alert"
			style={[styles.circle, !isCorrect && styles.wrong, { transform: [{ scale }] }]}
		>
			<Picture
				size={isCorrect ? 60 : 40}
				source={isCorrect ? Images.tarvguesser.checkmarkOk : Images.tarvguesser.checkmarkX}
				tint={Colors.white}
			/>
			<FittedText style={styles.headline}>
				{inCapitals(isCorrect ? texts.answerCorrect1 : texts.answerWrong1)}
			</FittedText>
			{points > 0 && (
				<FittedText numberOfLines={2} style={styles.points}>
					{details(points)}
				</FittedText>
			)}
		</Animated.View>
	);
}

/**
 * The radius has to stay half of the width and height, or the shape is no longer a circle.
 */
const styles = StyleSheet.create({
	circle: {
		alignItems: 'center',
		backgroundColor: 'rgba(44, 168, 160, 0.9)',
		borderRadius: 110,
		gap: Space.xs,
		height: 220,
		justifyContent: 'center',
		padding: Space.l,
		width: 220,
	},
	wrong: { backgroundColor: 'rgba(221, 80, 93, 0.9)' },
	headline: {
		color: Colors.white,
		fontFamily: Fonts.bold,
		fontSize: 28,
		maxWidth: '100%',
		textAlign: 'center',
	},
	points: { color: Colors.white, fontFamily: Fonts.medium, fontSize: 16, textAlign: 'center' },
});
