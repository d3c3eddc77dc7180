/*
 * Draws the hotels as a recycling list with one of three cards, depending on the space there is.
 * One ref to the list is shared with two hooks: one jumps to the top when the filters change, the
 * other scrolls to the hotel selected in the store. Rows that come into view are reported to the
 * results, and their places also drive the fading of cells at the edges.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type ComponentType, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DateFormatter } from '@/core/dates/DateFormatter';
import type { HotelResult } from '@/core/hotels/HotelResult';
import type { HotelRates } from '@/core/prices/hotelPrices';
import { OrderedRow } from '@/platform/views/OrderedRow';
import { HotelNarrow } from '@/ui/hotels/HotelNarrow';
import { HotelNew } from '@/ui/hotels/HotelNew';
import { HotelWide } from '@/ui/hotels/HotelWide';
import { stayTotal } from '@/ui/hotels/Price';
import { showRoomPriceSummary } from '@/ui/hotels/RoomPriceSummary';
import { FadedAtEdges } from '@/ui/lists/FadedAtEdges';
import { useItemsInView } from '@/ui/lists/useItemsInView';
import { PausedWhileCovered } from '@/ui/screen/PausedWhileCovered';
import type { HotelResults } from '../../data/HotelResults';
import { useFilterChanges } from './useFilterChanges';
import { useSelectedRow } from './useSelectedRow';

/** For phones, for the full width of a tablet, and beside a tablet's map. */
type CellType = 'list' | 'listWide' | 'split';

interface CardProps {
	hotel: HotelResult;
	onPress: (hotel: HotelResult) => void;
	onPriceInfoPress: (rates: HotelRates) => void;
}

/**
 * Typed as a record over CellType, so a new cell type doesn't compile until it has a card here.
 * The cards are interchangeable because they all accept CardProps.
 */
const cards: Record<CellType, ComponentType<CardProps>> = {
	list: HotelNew,
	listWide: HotelWide,
	split: HotelNarrow,
};

interface Props {
	results: HotelResults;
	/**
	 * Places in the list are indexes into this array. The start position, the rows in view and the
	 * scroll to a selected hotel all have to be worked out from the same array that is drawn.
	 */
	hotels: readonly HotelResult[];
	cellType: CellType;
	/** Remount the list to change it. */
	columns: number;
	onPress: (hotel: HotelResult) => void;
	/** Height of what covers the top of the list. */
	topInset: number;
}

/** Only renders cards near the visible area and recycles them: there may be a thousand hotels. */
export function HotelsList({ results, hotels, cellType, columns, onPress, topInset }: Props) {
	const list = useRef<FlashListRef<HotelResult>>(null);
	// The count becomes part of each row's key: hotel 17 has the key "0 17" at first and "1 17"
	// after a change of filters. The list then treats all rows as new instead of holding its
	// position around a hotel it already knew. Hotels added under the same filters keep their
	// keys.
	const filterChanges = useFilterChanges(results, list);
	const { inView, onViewableItemsChanged } = useItemsInView(hotels, (seen, place) =>
		results.didSee(seen, place),
	);
	useSelectedRow(results, hotels, list);
	// Worked out once, on mount, through the state initializer. Later changes of the hotels
	// therefore don't move the starting place; scrolling after that is up to the two hooks that
	// hold the ref.
	const [start] = useState(() => results.startOf(hotels));
	const search = useStore(results.store, (state) => state.search);
	const Card = cards[cellType];

	// Explains a card's price for the whole stay, using the dates and rooms of the current search.
	// A missing partner's rate is passed as 0, but a missing rate of our own as undefined, so the
	// summary can tell "none" from a number.
	const explainTotal = (rates: HotelRates) => {
		AnalyticsHelper.addTapButtonEvent('price_info', 'Hotels');
		showRoomPriceSummary({
			nights: DateFormatter.daysBetween(search.checkin, search.checkout),
			rooms: search.rooms,
			rate: {
				ridevadir: rates.ridevadir_low_rate ?? 0,
				tarvolin: rates.tarvolin_new_rate ?? undefined,
				total: stayTotal(rates),
			},
		});
	};

	return (
		<View style={[styles.frame, { marginTop: topInset }]}>
			<PausedWhileCovered>
				<FlashList
					CellRendererComponent={OrderedRow}
					contentContainerStyle={cellType === 'listWide' ? styles.wide : styles.narrow}
					data={hotels}
					drawDistance={DRAW_DISTANCE}
					initialScrollIndex={start}
					keyExtractor={({ id }) => `${filterChanges} ${id}`}
					numColumns={columns}
					onViewableItemsChanged={onViewableItemsChanged}
					ref={list}
					renderItem={({ item, index }) => (
						<FadedAtEdges inView={inView} place={index} style={styles.cell}>
							<Card hotel={item} onPress={onPress} onPriceInfoPress={explainTotal} />
						</FadedAtEdges>
					)}
					viewabilityConfig={viewability}
				/>
			</PausedWhileCovered>
		</View>
	);
}

/**
 * Distance beyond the visible area in which rows are already drawn. A larger value shows fewer
 * blanks in fast scrolling but costs more work per frame.
 */
const DRAW_DISTANCE = 500;

/** A card counts as visible as soon as any part of it is. */
const viewability = { itemVisiblePercentThreshold: 0, minimumViewTime: 0 };

const styles = StyleSheet.create({
	frame: { flex: 1 },
	narrow: { paddingVertical: 5 },
	wide: { paddingHorizontal: 10, paddingVertical: 5 },
	/** Half the space between two cards. */
	cell: { padding: 10 },
});
