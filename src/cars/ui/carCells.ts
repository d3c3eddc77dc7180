import { PixelRatio } from 'react-native';
import type { OfferedCar } from '../model/CarOffer';

/** How a card is drawn: on phones, there with a desk of its own for the way back, and on tablets. */
export type CellType = 'list' | 'listSeparate' | 'listWide';

/** Of the box with the car's picture; other screens measure their pictures by it. */
export const imageContainerHeight = 200;
export const carCardPadding = 20;
/** Of the button on a card, for the size of text with which the app has started. */
export const carCtaHeight = 26 * PixelRatio.getFontScale() + 24;

const textHeight = { list: 225, listSeparate: 275 };
const mileageHeight = 25;
const cancellationHeight = 30;

/** What a car of this kind takes at most. */
export const itemHeight = (type: CellType, fontScale = PixelRatio.getFontScale()) =>
	type === 'listWide'
		? imageContainerHeight
		: imageContainerHeight + textHeight[type] * fontScale + carCtaHeight + 2 * carCardPadding;

/** The height of a car's card: a line that it lacks takes no room. */
export function cardHeight(type: CellType, car: OfferedCar, fontScale?: number) {
	const height = itemHeight(type, fontScale);
	if (type === 'listWide') return height;
	const canCancel = car.allow_cancellation || car.free_cancellation;
	return (
		height - (car.unlimited_mileage ? 0 : mileageHeight) - (canCancel ? 0 : cancellationHeight)
	);
}
