/*
 * Shows the key facts of a car as small pairs of an icon and a text, which wrap onto more lines if
 * the row is too narrow. `CarFacts` drops a count that is unknown and translates the transmissions
 * it knows, while `UnlimitedMileage` is a separate fact that a card can place where it likes. Both
 * draw through `Fact`.
 */
import { StyleSheet, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { FittedText } from '@/ui/text/FittedText';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	/** 0 or absent if unknown, like `bags`. */
	passengers?: number | string | null;
	bags?: number | string | null;
	transmission?: string | null;
	testIDs?: { passengers: string; transmission: string };
}

/**
 * Read once when the module loads, not at each render.
 */
const { transmissionManual, transmissionAutomatic } = LocalizedStrings.filters;
/** Other texts of rental companies are shown unchanged. */
const knownTransmissions: Readonly<Partial<Record<string, string>>> = {
	Manual: transmissionManual,
	Automatic: transmissionAutomatic,
};

export function CarFacts({ passengers, bags, transmission, testIDs }: Props) {
	// Counts may be numbers or texts: 4 and "4" give 4, and "5+" gives 5. A missing count becomes
	// the text "undefined" or "null", which parses to NaN.
	const [seats, luggage] = [passengers, bags].map((count) => Number.parseInt(`${count}`, 10));
	// `!!` turns 0 and NaN into false. Either value itself would be rendered as bare text inside a
	// `View`, which React Native doesn't allow.
	return (
		<View style={styles.row}>
			{!!seats && seats > 0 && (
				<Fact
					label={LocalizedStrings.suggestions.travelers(seats)}
					picture={Images.cars.user}
					testID={testIDs?.passengers}
					text={seats}
				/>
			)}
			{!!luggage && luggage > 0 && <Fact picture={Images.cars.baggage} text={luggage} />}
			<Fact
				picture={Images.cars.transmission}
				testID={testIDs?.transmission}
				text={knownTransmissions[transmission ?? ''] ?? transmission ?? ''}
			/>
		</View>
	);
}

export const UnlimitedMileage = () => (
	<Fact picture={Images.cars.speedometer} text={LocalizedStrings.cars.card.unlimitedMileage} />
);

interface FactProps {
	picture: PictureSource;
	text: string | number;
	/** For screen readers, if the text alone isn't clear. */
	label?: string;
	testID?: string;
}

/**
 * The icon takes its tint from the text style, so both follow the theme together.
 */
function Fact({ picture, text, label, testID }: FactProps) {
	const themed = getStyles(useTheme());
	return (
		<View style={styles.fact}>
			<Picture size={16} source={picture} tint={themed.text.color} />
			<FittedText accessibilityLabel={label} style={themed.text} testID={testID}>
				{text}
			</FittedText>
		</View>
	);
}

const styles = StyleSheet.create({
	row: { columnGap: Space.m, flexDirection: 'row', flexWrap: 'wrap', rowGap: Space.xs },
	fact: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: 6 },
});

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({ text: { ...Typography.body2, color: colors.text, flexShrink: 1 } }),
);
