import { PixelRatio } from 'react-native';
import type { CarOffer } from '../model/CarOffer';
import { isSameLocation } from '../model/RentalLocation';

/** The height of the box with the car's picture. Other screens scale their pictures by it. */
export const imageContainerHeight = 200;
export const carCardPadding = 20;
/** The height of the button on a card, for the font size at the start of the app. */
export const carCtaHeight = 26 * PixelRatio.getFontScale() + 24;
export const carRowGap = 20;

/** The height of all lines of a card, and of the lines that may be missing. */
const textHeight = 225;
const wayBackHeight = 50;
const mileageHeight = 25;
const cancellationHeight = 30;

function cardHeight({ car, pickup, dropoff }: CarOffer, fontScale: number) {
	const canCancel = car.allow_cancellation || car.free_cancellation;
	const texts = textHeight + (isSameLocation(pickup, dropoff) ? 0 : wayBackHeight);
	return (
		imageContainerHeight +
		texts * fontScale +
		carCtaHeight +
		2 * carCardPadding -
		(car.unlimited_mileage ? 0 : mileageHeight) -
		(canCancel ? 0 : cancellationHeight)
	);
}

/**
 * The position of each card, so that the list doesn't have to measure them. A wide card is a single
 * row, as high as its picture.
 */
export function carRows(offers: readonly CarOffer[], fontScale: number, isWide: boolean) {
	let offset = 0;
	return offers.map((offer) => {
		const row = { length: isWide ? imageContainerHeight : cardHeight(offer, fontScale), offset };
		offset += row.length + carRowGap;
		return row;
	});
}
