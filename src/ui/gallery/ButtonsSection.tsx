/*
 * Lays out one sample of each kind of button, with fixed texts and no press handlers, so that the
 * looks can be compared side by side. It keeps no state: each variant comes from the props written
 * into its sample.
 */
import { StyleSheet } from 'react-native';
import { AnimatedTouchableOpacity } from '../buttons/AnimatedTouchableOpacity';
import { Button } from '../buttons/Button';
import { TextButton } from '../buttons/TextButton';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';
import { Spinner } from '../screen/Spinner';
import { Colors } from '../theme/Colors';
import { Style } from '../theme/Style';
import { Sample, Section } from './Section';

/**
 * The busy look isn't a prop of its own. It is a disabled button with a spinner as its child in
 * place of the text.
 */
export function ButtonsSection() {
	return (
		<Section title="Buttons">
			<Sample name="Primary">
				<Button text="Search Flights" style={styles.big} />
			</Sample>
			<Sample name="Secondary">
				<Button text="Not Now" isPrimary={false} style={styles.normal} />
			</Sample>
			<Sample name="Disabled">
				<Button text="Continue" disabled style={styles.normal} />
			</Sample>
			<Sample name="Busy">
				<Button text="Book" disabled style={styles.normal}>
					<Spinner color={Colors.white} size={36} />
				</Button>
			</Sample>
			<Sample name="Without ground">
				<Button text="Show more" hasTransparentBackground style={styles.normal} />
			</Sample>
			<Sample name="Link">
				<TextButton title="Forgot password?" />
			</Sample>
			<Sample name="Touchable picture">
				<AnimatedTouchableOpacity accessibilityLabel="Share" style={styles.round}>
					<Picture source={Images.navigation.share} tint={Colors.white} />
				</AnimatedTouchableOpacity>
			</Sample>
		</Section>
	);
}

/**
 * The two heights come from `Style`, so the samples change along with it. The radius of `round` is
 * half its side, 22 of 44, which makes it a circle; change both together.
 */
const styles = StyleSheet.create({
	big: { borderRadius: 4, height: Style.compatibleBigButtonHeight },
	normal: { borderRadius: 4, height: Style.normalButtonHeight },
	round: {
		alignItems: 'center',
		backgroundColor: Colors.clearBlueTwo,
		borderRadius: 22,
		height: 44,
		justifyContent: 'center',
		width: 44,
	},
});
