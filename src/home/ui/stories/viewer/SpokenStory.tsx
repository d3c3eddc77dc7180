/*
 * Lays one empty view over the current story, whose spoken value joins the title and the texts of
 * the offer. Those texts depend on the payload's type and may have gaps, which are dropped only
 * when they are joined. Prices pass through `write`, which converts them to the user's currency.
 * The `increment` action turns to the next story, and any other action turns back.
 */
import { StyleSheet, View } from 'react-native';
import { useUserCurrencyContext } from '@/contexts/session';
import { convertPrice } from '@/core/prices/convertPrice';
import { convertRates, type HotelRates } from '@/core/prices/hotelPrices';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { asSlider } from '@/ui/buttons/spokenRoles';
import { ratingDescription, writtenRating } from '@/ui/rating/UserRating';
import type { StoryGroup, StoryPayload } from '../../../model/stories/StoryGroup';
import { flightOffer } from './PriceStoryViews';
import { storyTitle } from './StoryHeaderView';
import { storiesProgressbarHeight, storiesUserViewHeight, storyFoot } from './storyLayout';

interface Props {
	group: StoryGroup;
	payload: StoryPayload;
	/** Safe area inset in points. */
	top: number;
	onNext: () => void;
	onPrevious: () => void;
}

/**
 * Covers the stories for the screen readers of phones, which read the whole story at once. Their
 * swipes up and down turn the stories. It stays for all groups: a reader leaves a view that goes.
 */
export function SpokenStory({ group, payload, top, onNext, onPrevious }: Props) {
	const { currency_code, currency_rate } = useUserCurrencyContext();
	// Binds the currency here, so that the helpers below stay plain functions without hooks.
	const write = (price: number) => convertPrice(price, {}, currency_rate, currency_code);
	const texts = [storyTitle(group, payload.type), ...offerTexts(payload, write)];
	return (
		<View
			{...asSlider}
			accessible
			aria-valuetext={texts.filter(Boolean).join(', ')}
			onAccessibilityAction={({ nativeEvent }) =>
				nativeEvent.actionName === 'increment' ? onNext() : onPrevious()
			}
			style={[styles.cover, { top: top + storiesProgressbarHeight + storiesUserViewHeight }]}
		/>
	);
}

type WritePrice = (dollars: number) => string;

function offerTexts(payload: StoryPayload, write: WritePrice) {
	switch (payload.type) {
		case 'flight': {
			// The name holds the route and the dates with a line break between them, not a comma.
			const { name, price } = flightOffer(payload);
			return [name, ...priceTexts(price, write)];
		}
		case 'hotel': {
			const { name, rating, stars, price } = payload;
			return [
				name,
				stars && `${stars} ★`,
				rating && `${writtenRating(rating)} ${ratingDescription(rating)}`,
				...priceTexts(price, write),
				LocalizedStrings.hotel.pricePerNight,
			];
		}
		case 'activity': {
			// This price goes to `write` unchanged, whereas `flightOffer` divides a flight's price
			// by 100 first.
			const { badge, name, stars, ratings, price, description } = payload;
			return [
				badge,
				name,
				stars && `${stars} ★`,
				ratings && LocalizedStrings.dashboard.stories.reviews(ratings),
				LocalizedStrings.flights.booking.fareClasses.amountPerPerson(write(price)),
				description,
			];
		}
		// Only the title is read then.
		case 'unknown':
			return [];
	}
}

function priceTexts(rates: HotelRates, write: WritePrice) {
	// The discount is spoken only if the new rate applies and a discount is known. Otherwise the
	// first entry is `false`, which the caller filters out.
	const { costPrice, discount, isTarvolinRate } = convertRates(rates);
	const saving = isTarvolinRate && discount !== undefined;
	return [saving && LocalizedStrings.hotel.percentOff(discount), write(costPrice)];
}

/**
 * With the `top` set above, the cover begins below the header, which keeps the close button
 * outside it.
 */
const styles = StyleSheet.create({
	cover: { bottom: storyFoot, left: 0, position: 'absolute', right: 0 },
});
