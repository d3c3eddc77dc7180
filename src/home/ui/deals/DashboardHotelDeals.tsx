/*
 * Shows hotels for a trip as a strip of cards under a heading with the trip's place and dates.
 * `useHotelDeals` supplies both the trip and the hotels, and the trip may come first: the heading
 * is then complete while placeholder cards fill the strip. A press on a card records its position
 * and opens the hotel's details with the trip's dates, rooms and guests.
 */
import { View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { getAnalyticsIds } from '@/core/links/hotelLinks';
import { Passengers } from '@/core/passengers/Passengers';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { HotelNarrow, HotelNarrowPlaceholder, itemWidth } from '@/ui/hotels/HotelNarrow';
import { Images } from '@/ui/images/Images';
import { useHotelDeals } from '../../data/useHotelDeals';
import { CardStrip } from '../dashboard/CardStrip';
import { DashboardDealsHeader } from '../dashboard/DashboardDealsHeader';
import type { SectionProps } from '../dashboard/SectionProps';

/** Hotels for the trip of the latest search. */
export function DashboardHotelDeals({ queryParams }: Pick<SectionProps, 'queryParams'>) {
	const navigation = useAppNavigation();
	const found = useHotelDeals(queryParams);
	// Without a result the whole section disappears, heading included. A result whose `hotels` are
	// missing is a different case and gets placeholders.
	if (!found) return null;
	const { hotels, trip } = found;
	const { term, checkin, checkout, num_rooms, num_adults, num_children } = trip;
	return (
		<View>
			<DashboardDealsHeader
				image={Images.search.icoHotel}
				subtitle={DateFormatter.hotelSearchFormat(checkin, checkout)}
				title={LocalizedStrings.dashboard.hotelDeals.title(term)}
			/>
			{hotels ? (
				<CardStrip
					cardWidth={itemWidth}
					items={hotels}
					keyOf={({ id }) => String(id)}
					renderCard={(hotel, place) => (
						<HotelNarrow
							hotel={hotel}
							onPress={() => {
								// Analytics counts positions from 1, the details screen from 0:
								// the third card sends `position_in_list` 3 and
								// `hotelPositionOnList` 2.
								AnalyticsHelper.addTapButtonEvent('deal', 'DashboardHotelDeals', {
									position_in_list: place + 1,
								});
								// The dates are those in the heading, so the details match what
								// the user saw. When `num_adults` is missing or 0, `passengers`
								// stays undefined instead of describing a group without adults.
								const params = {
									hotel,
									hotelId: hotel.id,
									checkin,
									checkout,
									rooms: num_rooms,
									passengers: num_adults ? new Passengers(num_adults, num_children) : undefined,
									listItemId: getAnalyticsIds(hotel, checkin, checkout).listItemId,
									hotelPositionOnList: place,
								};
								navigation.navigate('Hotels', { screen: 'HotelDetails', params });
							}}
						/>
					)}
				/>
			) : (
				<CardStrip
					cardWidth={itemWidth}
					isComing
					items={places}
					keyOf={String}
					renderCard={() => <HotelNarrowPlaceholder />}
				/>
			)}
		</View>
	);
}

/**
 * One entry for each placeholder card. The numbers serve as keys too, as `String` turns them into
 * "0" and "1".
 */
const places = [0, 1];
