/*
 * Draws one offer of the list, as a column on narrow screens and as a single row on wide ones.
 * Both forms arrange the same parts, and both end in a button that passes the whole offer to
 * `onPress`. Their height is given from outside by `carRows`, so the parts here and the heights
 * calculated in `carCells` have to change together.
 */
import { StyleSheet, type TextStyle, useWindowDimensions, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button } from '@/ui/buttons/Button';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { keptForScreenReaders } from '@/ui/text/keptForScreenReaders';
import { raisedCard } from '@/ui/theme/raisedCard';
import { Radius, Roles, Space, themedStyle, useTheme } from '@/ui/theme/theme';
import type { CarOffer } from '../../../model/CarOffer';
import { CancellationNote } from '../../car/CancellationNote';
import { UnlimitedMileage } from '../../car/CarFacts';
import { CarPicture } from '../../car/CarPicture';
import { CompanyLogo } from '../../car/CompanyLogo';
import { carCardPadding, carCtaHeight, imageContainerHeight } from '../../carCells';
import { CarDetails, CarTotal } from './CarDetails';
import { RentalDesks } from './RentalDesks';

interface Props {
	offer: CarOffer;
	onPress: (offer: CarOffer) => void;
}

const wideIDs = TestIDGenerator.Cars.cardWide;

/** An offer in the list on phones. It fills the height of its row. */
export function CarCard({ offer, onPress }: Props) {
	const styles = getStyles(useTheme());
	const testIDs = TestIDGenerator.Cars.card;
	// `cardHeight` counts these lines in advance, including the optional ones: it takes off 25
	// without unlimited mileage and 30 without cancellation. A line added here without its height
	// there would be clipped, since the card hides its overflow.
	return (
		<View style={[styles.card, styles.column]}>
			<View style={styles.frame}>
				<OfferPictures offer={offer} />
			</View>
			<View style={styles.details}>
				<View {...keptForScreenReaders} style={styles.texts}>
					<CarDetails car={offer.car} testIDs={testIDs} />
				</View>
				<View {...keptForScreenReaders} style={styles.total}>
					<CarTotal testID={testIDs.price} total={offer.price.total} />
				</View>
			</View>
			{offer.car.unlimited_mileage && <UnlimitedMileage />}
			<RentalDesks offer={offer} testIDs={testIDs} />
			<OfferCancellation offer={offer} />
			<BookButton offer={offer} onPress={onPress} />
		</View>
	);
}

/** An offer in the list on tablets, as a single row. */
export function CarCardWide({ offer, onPress }: Props) {
	const styles = getStyles(useTheme());
	const { width } = useWindowDimensions();
	// The last column is a share of the window, rounded down: 240 of 1024, or 187 of 800. The
	// pictures have a fixed width, and the middle takes what remains.
	return (
		<View style={[styles.card, styles.row]}>
			<View {...keptForScreenReaders} style={styles.pictures}>
				<OfferPictures offer={offer} />
			</View>
			<View {...keptForScreenReaders} style={styles.middle}>
				<View style={styles.facts}>
					<CarDetails car={offer.car} testIDs={wideIDs} />
					{offer.car.unlimited_mileage && <UnlimitedMileage />}
				</View>
				<RentalDesks hasRoom offer={offer} testIDs={wideIDs} />
			</View>
			<View {...keptForScreenReaders} style={[styles.end, { width: Math.floor(0.234375 * width) }]}>
				<CarTotal testID={wideIDs.price} total={offer.price.total} />
				<OfferCancellation offer={offer} style={styles.right} />
				<BookButton offer={offer} onPress={onPress} />
			</View>
		</View>
	);
}

/**
 * 0.6 * 200 = 120 for the car.
 */
const carHeight = 0.6 * imageContainerHeight;
/**
 * 0.4 * 200 - 50 = 30 for the logo. Together with the car that makes 150, which leaves 50 of the
 * box for the gap and the space around them.
 */
const logoHeight = 0.4 * imageContainerHeight - 50;

function OfferPictures({ offer: { car, company } }: Pick<Props, 'offer'>) {
	// The widths below are fallbacks measured by the window, not by the column. In a window of
	// 1024 the car would get 512, more than the 250 of the wide card's column, and the `maxWidth`
	// in `CarPicture` keeps it inside.
	const { width } = useWindowDimensions();
	return (
		<>
			<CarPicture height={carHeight} image={car.image} width={0.5 * width} />
			<CompanyLogo company={company} height={logoHeight} width={0.3 * width} />
		</>
	);
}

type CancellationProps = Pick<Props, 'offer'> & { style?: TextStyle };

/**
 * Either flag is enough for a note, the same condition by which `cardHeight` reserves its line.
 * Only the free flag selects the text, so an offer with just `allow_cancellation` gets the
 * flexible wording.
 */
const OfferCancellation = ({ offer: { car }, style }: CancellationProps) =>
	(car.free_cancellation || car.allow_cancellation) && (
		<CancellationNote isFree={car.free_cancellation} style={style} />
	);

/**
 * `prepaid` changes only the label; the tap does the same in both cases.
 */
function BookButton({ offer, onPress }: Props) {
	const { payNow, payLater } = LocalizedStrings.cars.button;
	return (
		<Button
			onPress={() => onPress(offer)}
			style={buttonShape}
			text={offer.prepaid ? payNow : payLater}
		/>
	);
}

/** Keeps the button at the bottom of the card. */
const buttonShape = {
	borderRadius: Radius.medium,
	height: carCtaHeight,
	marginTop: 'auto' as const,
};

/**
 * `flex: 1` stretches the card to the height of its row, which gives the button's automatic margin
 * the spare space to push against.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		card: {
			...raisedCard(colors),
			flex: 1,
			overflow: 'hidden',
		},
		column: { gap: 14, padding: carCardPadding },
		frame: {
			alignItems: 'center',
			borderColor: colors.line,
			borderRadius: Radius.medium,
			borderWidth: StyleSheet.hairlineWidth,
			gap: Space.s,
			height: imageContainerHeight,
			justifyContent: 'center',
		},
		details: { flexDirection: 'row', gap: Space.m },
		texts: { flex: 1, gap: Space.s },
		total: { maxWidth: '50%' },
		row: { flexDirection: 'row', gap: Space.l, padding: Space.m },
		pictures: { alignItems: 'center', gap: Space.s, justifyContent: 'center', width: 250 },
		middle: { flex: 1, justifyContent: 'space-between' },
		facts: { gap: 6 },
		end: { gap: Space.s },
		right: { textAlign: 'right' },
	}),
);
