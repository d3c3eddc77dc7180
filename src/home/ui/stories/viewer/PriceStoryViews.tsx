/*
 * Shows flight and hotel stories as price cards with one shared layout. A flight is first reshaped
 * into the name and rates of a hotel, so that `PromoInfoColumn` can draw both. `SpokenStory`
 * builds its text from the same reshaped offer.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { PromoInfoColumn } from '@/ui/hotels/PromoInfoColumn';
import { Colors } from '@/ui/theme/Colors';
import { Radius } from '@/ui/theme/theme';
import type { FlightStoryPayload, HotelStoryPayload } from '../../../model/stories/StoryGroup';
import { storySide } from './storyLayout';

/** A flight in the form of a hotel's offer. */
export function flightOffer(payload: FlightStoryPayload) {
	const { src_city, dst_city, depart_date, return_date, price, savings = 0 } = payload;
	const route = LocalizedStrings.deals.fromToLabel(src_city, dst_city);
	// `price` and `savings` are in hundredths. A price of 12000 with savings of 3000 gives a low
	// rate of 150 and a new rate of 120; without savings, the low rate is 120 and the new one
	// null.
	const dollars = price / 100;
	return {
		name: `${route}\n${DateFormatter.dealsFormat(depart_date, return_date)}`,
		price: {
			ridevadir_low_rate: dollars + savings / 100,
			// Without a saving, show only one price.
			tarvolin_new_rate: savings > 0 ? dollars : null,
		},
	};
}

export const FlightStoryPayloadView = ({ payload }: { payload: FlightStoryPayload }) => (
	<PriceCard {...flightOffer(payload)} titleNumberOfLines={4} />
);

export function HotelStoryPayloadView({ payload }: { payload: HotelStoryPayload }) {
	// Rating and stars are passed on only together: if either is missing or 0, the spread below
	// adds neither.
	const { name, price, rating, stars } = payload;
	return (
		<PriceCard
			bottomText={LocalizedStrings.hotel.pricePerNight}
			name={name}
			price={price}
			titleNumberOfLines={2}
			{...(rating && stars && { rating, stars })}
		/>
	);
}

/**
 * `isOnPicture` follows the spread, so an offer can't switch it off.
 */
const PriceCard = (offer: ComponentProps<typeof PromoInfoColumn>) => (
	<View style={styles.place}>
		<View style={styles.card}>
			<PromoInfoColumn {...offer} isOnPicture />
		</View>
	</View>
);

const styles = StyleSheet.create({
	place: {
		alignSelf: 'center',
		marginBottom: 50,
		maxWidth: 600,
		paddingHorizontal: storySide,
		width: '100%',
	},
	/** Keeps the text readable on any picture. */
	card: { backgroundColor: Colors.black50, borderRadius: Radius.large },
});
