/*
 * Lists the destinations that pass the filters, in one to three columns, and can be pulled down to
 * refresh. Before the first answer it draws nothing, and without rows it explains why and offers a
 * retry or a reset of the filters. Row heights are calculated from the card's height, so the two
 * must stay in step.
 */
import { useEffect, useRef } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { resetFiltersButtonHeight } from '@/ui/filters/ResetFiltersBar';
import { Images } from '@/ui/images/Images';
import { NoResultsScreen } from '@/ui/screen/NoResultsScreen';
import { useHasTabletWidth } from '@/ui/screen/useHasTabletWidth';
import { useRefresh } from '@/ui/screen/useRefresh';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import type { Destination } from '../../model/anywhere/Destination';
import { emptyReason } from '../../model/anywhere/Destination';
import { filteredTripsWithLocation } from '../../model/anywhere/wildcardFilters';
import { areModified } from '../../model/filters/filterKeys';
import { useCardHeight, Wildcard } from './Wildcard';

interface Props {
	/**
	 * Undefined until the first answer; an empty array is an answer without destinations.
	 */
	trips: readonly Destination[] | undefined;
	filters: FlightFilterSet | undefined;
	fetchError: Error | null;
	refetch: () => Promise<unknown>;
	onResetFilters: () => void;
	onDestinationSelect: (trip: Destination) => void;
}

/** The destinations as cards, cheapest first. */
export function WildcardFlightsList({
	trips,
	filters,
	fetchError,
	refetch,
	onResetFilters,
	onDestinationSelect,
}: Props) {
	const { width, height } = useWindowDimensions();
	// The card and the padding below it: 120 + 10 = 130 with normal text. The list skips measuring
	// and trusts this number, so a change to the cell's vertical padding has to be made here too.
	const rowHeight = useCardHeight() + GAP;
	const { isRefreshing, refresh } = useRefresh(refetch);
	const list = useRef<FlatList<Destination>>(null);
	const rows = filteredTripsWithLocation(trips ?? [], filters);
	const isWide = useHasTabletWidth();
	// A phone has one column even when turned. A tablet has three in landscape and two in
	// portrait, where each cell is then 50% wide.
	const columns = !isWide ? 1 : width > height ? 3 : 2;
	// Also decides the padding at the top, which keeps the first row clear of the reset bar.
	const isFiltered = areModified(filters, true);

	// biome-ignore lint/correctness/useExhaustiveDependencies: other rows are read from the top
	useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [rows]);

	// A failed first request has no trips either, but its error lets it pass on to the empty
	// screen. The hooks above must run before this return, since React needs them in the same
	// order on each render.
	const isLoading = trips === undefined && fetchError === null;
	if (isLoading) return null;
	if (rows.length === 0) {
		const { errors, flights } = LocalizedStrings;
		// The button does one of two things: it repeats the request if that can help, and
		// otherwise resets the filters. With neither a retry nor modified filters it is hidden.
		const { message, canRetry } = emptyReason(fetchError);
		return (
			<NoResultsScreen
				buttonAction={canRetry ? refetch : onResetFilters}
				buttonTitle={canRetry ? errors.retry : flights.resetFiltersButton}
				fetchError={fetchError}
				image={Images.flights.noResults}
				message={message}
				showButton={canRetry || isFiltered}
				style={styles.empty}
			/>
		);
	}
	return (
		<FlatList
			// The list can't change its number of columns.
			key={columns}
			contentContainerStyle={{
				paddingBottom: 20,
				paddingHorizontal: isWide ? 10 : 0,
				paddingTop: isFiltered ? resetFiltersButtonHeight + (isWide ? 16 : 12) : 8,
			}}
			data={rows}
			getItemLayout={(_, index) => ({ index, length: rowHeight, offset: index * rowHeight })}
			keyExtractor={({ city }) => city}
			numColumns={columns}
			onRefresh={refresh}
			ref={list}
			refreshing={isRefreshing}
			renderItem={({ item }) => (
				<View style={[styles.cell, { width: `${100 / columns}%` }]}>
					<Wildcard onPress={onDestinationSelect} trip={item} />
				</View>
			)}
			testID={TestIDGenerator.WildcardFlights.list}
		/>
	);
}

const GAP = 10;
const styles = StyleSheet.create({
	cell: { paddingBottom: GAP, paddingHorizontal: GAP },
	empty: { flex: 1, minHeight: 0 },
});
