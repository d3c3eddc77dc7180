import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Column } from '@/ui/screen/Column';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { NoResultsScreen } from '@/ui/screen/NoResultsScreen';
import { useHasTabletWidth } from '@/ui/screen/useHasTabletWidth';
import { Space } from '@/ui/theme/theme';
import type { HotelDetailsResponse } from '../../model/HotelDetails';
import type { HotelDetailsParams } from '../../routes';
import { MoreButton } from '../MoreButton';
import { Room } from './Room';
import { useRoomActions } from './useRoomActions';

interface Props {
	hotel: HotelDetailsResponse;
	params: HotelDetailsParams;
	/** The rooms are still being loaded. */
	isLoading: boolean;
	/** The form shows another stay than the one these rooms are for, so they can't be chosen. */
	isResting: boolean;
}

const { loadingRooms, noRooms, showMoreRooms } = LocalizedStrings.hotel;

/** The rooms that can be booked, cheapest first. */
export function Rooms({ isLoading, ...list }: Props) {
	if (isLoading) {
		return (
			<View style={styles.loading}>
				<LoadingScreen title={loadingRooms} />
			</View>
		);
	}
	return list.hotel.rooms.length > 0 ? (
		<RoomList {...list} />
	) : (
		<NoResultsScreen image={Images.hotels.noResults} message={noRooms} style={styles.empty} />
	);
}

/** Rooms that are drawn at once: a hotel may have hundreds. */
const BATCH = 10;

/** Shows only the first row until the traveller asks for more. */
function RoomList({ hotel, params, isResting }: Omit<Props, 'isLoading'>) {
	const { rooms } = hotel;
	const [drawn, setDrawn] = useState(0);
	useEffect(() => {
		if (drawn === 0 || drawn >= rooms.length) return;
		const next = setTimeout(() => setDrawn(drawn + BATCH));
		return () => clearTimeout(next);
	}, [drawn, rooms.length]);
	const actions = useRoomActions(hotel, params);
	const { width, height } = useWindowDimensions();
	const columns = !useHasTabletWidth() ? 1 : width > height ? 3 : 2;
	const cardWidth = columns === 1 ? width - 40 : Math.floor((width - 80) / columns);
	// Only browsers support `inert`, which also keeps the Tab key out.
	const keys = { inert: isResting };
	return (
		<View {...keys} aria-hidden={isResting} style={isResting && styles.resting}>
			<View style={styles.cards}>
				{rooms.slice(0, Math.max(columns, drawn)).map((rate, place) => (
					// biome-ignore lint/suspicious/noArrayIndexKey: a reply may give the same room a new id
					<Room key={place} {...actions} rate={rate} width={cardWidth} />
				))}
			</View>
			{drawn === 0 && rooms.length > columns && (
				<Column>
					<MoreButton
						onPress={() => {
							AnalyticsHelper.addTapButtonEvent('more', 'Rooms');
							setDrawn(BATCH);
						}}
						style={styles.more}
						text={showMoreRooms}
					/>
				</Column>
			)}
		</View>
	);
}

const styles = StyleSheet.create({
	loading: { height: 140 },
	resting: { opacity: 0.4, pointerEvents: 'none' },
	empty: { minHeight: 170, paddingBottom: 0, paddingTop: Space.l },
	cards: {
		columnGap: Space.l,
		flexDirection: 'row',
		flexWrap: 'wrap',
		justifyContent: 'center',
		rowGap: Space.l,
		padding: Space.l,
	},
	more: { marginBottom: Space.l, marginHorizontal: Space.l },
});
