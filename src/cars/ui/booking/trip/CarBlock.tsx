/*
 * Presents the rented car: its picture, the company's logo, the description, an "or similar" line
 * and the facts. Heights are worked out once when the module loads, from the height shared with
 * the car cells, while widths follow the window and change with it.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useHasTabletWidth } from '@/ui/screen/useHasTabletWidth';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { RentedCar } from '../../../model/booking/CarBookInfo';
import { CarFacts, UnlimitedMileage } from '../../car/CarFacts';
import { CarPicture } from '../../car/CarPicture';
import { CompanyLogo } from '../../car/CompanyLogo';
import { imageContainerHeight } from '../../carCells';

interface Props {
	car: RentedCar;
	company: { name?: string; logo?: string };
}

/**
 * Rounded down to whole points. A container height of 200 would give 80 here and 30 for the logo.
 */
const carHeight = Math.floor(0.4 * imageContainerHeight);
const logoHeight = carHeight - 50;

export function CarBlock({ car, company }: Props) {
	const styles = getStyles(useTheme());
	const { width } = useWindowDimensions();
	const isWide = useHasTabletWidth();
	// In a wide layout the picture and the logo each take a tenth of the window, so 100 of 1000
	// points. Otherwise they take 50% and 30%, so 200 and 120 of 400 points.
	return (
		<View style={styles.block}>
			<CarPicture height={carHeight} image={car.image} width={width * (isWide ? 0.1 : 0.5)} />
			<CompanyLogo company={company} height={logoHeight} width={width * (isWide ? 0.1 : 0.3)} />
			{!!car.description && <Text style={styles.name}>{car.description}</Text>}
			<Text style={styles.text}>{LocalizedStrings.cars.card.orSimilar}</Text>
			<CarFacts {...car} />
			{car.unlimited_mileage && <UnlimitedMileage />}
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		block: { alignItems: 'center', gap: Space.s },
		name: { ...Typography.heading, color: colors.text, textAlign: 'center' },
		text: { ...Typography.body2, color: colors.mutedText },
	}),
);
