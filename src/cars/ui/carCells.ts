import { PixelRatio } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import type { CarOffer } from '../model/CarOffer';
import { isSameLocation } from '../model/RentalLocation';

/** Of the box with the car's picture; other screens measure their pictures by it. */
export const imageContainerHeight = 200;
export const carCardPadding = 20;
/** Of the button on a card, for the size of text with which the app has started. */
export const carCtaHeight = 26 * PixelRatio.getFontScale() + 24;
export const carRowGap = 20;

/** Of the lines of a card with all that it may say, and what it needs less without one of them. */
const textHeight = 225;
const wayBackHeight = 50;
const mileageHeight = 25;
const cancellationHeight = 30;

/** A tablet's card is a row as high as its pictures. */
function cardHeight({ car, pickup, dropoff }: CarOffer, fontScale: number) {
	if (DeviceProfile.isPad) return imageContainerHeight;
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

/** Where each card lies in the list, so that none has to be measured. */
export function carRows(offers: readonly CarOffer[], fontScale: number) {
	let offset = 0;
	return offers.map((offer) => {
		const row = { length: cardHeight(offer, fontScale), offset };
		offset += row.length + carRowGap;
		return row;
	});
}
