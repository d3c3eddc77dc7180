import { StyleSheet, View } from 'react-native';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { PromoInfoColumn } from '@/ui/hotels/PromoInfoColumn';
import type { FlightStoryPayload, HotelStoryPayload } from '../../../model/stories/StoryGroup';
import { storySide } from './storyLayout';

export function FlightStoryPayloadView({ payload }: { payload: FlightStoryPayload }) {
	const { src_city, dst_city, depart_date, return_date, price, savings = 0 } = payload;
	const dollars = price / 100;
	return (
		<View style={styles.box}>
			<PromoInfoColumn
				isOnPicture
				name={`${LocalizedStrings.deals.fromToLabel(src_city, dst_city)}\n${DateFormatter.dealsFormat(depart_date, return_date)}`}
				price={{
					ridevadir_low_rate: dollars + savings / 100,
					// Where nothing is saved there is nothing to compare.
					tarvolin_new_rate: savings > 0 ? dollars : null,
				}}
				titleNumberOfLines={4}
			/>
		</View>
	);
}

export function HotelStoryPayloadView({ payload }: { payload: HotelStoryPayload }) {
	const { name, price, rating, stars } = payload;
	return (
		<View style={styles.box}>
			<PromoInfoColumn
				bottomText={LocalizedStrings.hotel.pricePerNight}
				isOnPicture
				name={name}
				price={price}
				titleNumberOfLines={2}
				{...(rating && stars && { rating, stars })}
			/>
		</View>
	);
}

const styles = StyleSheet.create({
	box: {
		alignSelf: 'center',
		marginBottom: 50,
		maxWidth: 600,
		paddingHorizontal: storySide,
		width: '100%',
	},
});
