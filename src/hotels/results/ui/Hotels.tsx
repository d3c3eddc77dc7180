/*
 * Renders the results of one hotel search as a list, a map or both, below the header and the
 * filter chips. `useHotelResults` turns the route params into the results object,
 * `useDisplayedHotels` takes the hotels to show from its store, and `useOpenHotel` supplies the
 * handlers for cards and pins. The layout then follows from the window size, the store's flags and
 * the number of displayed hotels. That number can differ from the store's own `hotels`, and
 * several conditions below rest on the difference.
 */
import type { RouteProp } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useStore } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useNextScreen } from '@/navigation/useNextScreen';
import { BarButton, barButtonHeight } from '@/ui/buttons/BarButton';
import { useServerErrorPopup } from '@/ui/errors/useServerErrorPopup';
import { ResetFiltersBar } from '@/ui/filters/ResetFiltersBar';
import { AnimatedProgressBar } from '@/ui/screen/AnimatedProgressBar';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { useHasTabletWidth } from '@/ui/screen/useHasTabletWidth';
import { Roles, useTheme } from '@/ui/theme/theme';
import { hasModifiedFilters } from '../model/HotelsState';
import type { HotelResultsRoutes } from '../routes';
import { HotelFiltersDisplay } from './filters/HotelFiltersDisplay';
import { HotelsHeader } from './header/HotelsHeader';
import { HotelsList } from './list/HotelsList';
import { NoHotels } from './list/NoHotels';
import { HotelsMap } from './map/HotelsMap';
import { useDisplayedHotels } from './useDisplayedHotels';
import { useHotelResults } from './useHotelResults';
import { useOpenHotel } from './useOpenHotel';

/** The results of a hotel search as a list or a map. Tablets can show both. */
export function Hotels({ route }: { route: RouteProp<HotelResultsRoutes, 'HotelsList'> }) {
	const results = useHotelResults(route.params);
	const hotels = useDisplayedHotels(results.store);
	const { openCard, openPinned } = useOpenHotel(results, hotels);
	const { width, height } = useWindowDimensions();
	const isTablet = useHasTabletWidth();
	const { page: backgroundColor } = Roles[useTheme()];
	// The selector builds a new object on each call. `useShallow` compares its fields, so that
	// changes elsewhere in the store don't count as a change here.
	const { search, showMap, isLoading, isSlow, error } = useStore(
		results.store,
		useShallow(({ search, showMap, isLoading, isSlow, error }) => ({
			search,
			showMap,
			isLoading,
			isSlow,
			error,
		})),
	);
	// Counts the hotels in the store, not the displayed ones, so filters that hide every hotel
	// still leave a reset button on the map.
	const isFiltered = useStore(
		results.store,
		(state) => state.hotels.length > 0 && hasModifiedFilters(state),
	);
	// The map may have found some hotels although the search has failed.
	const hasFailed = useStore(
		results.store,
		(state) => state.error !== undefined && state.hotels.length === 0,
	);
	useServerErrorPopup(error);
	useNextScreen('HotelDetails');

	// The map can't show an error or a retry button, so phones show the list then.
	const canShowMap = isTablet || error === undefined || hotels.length > 0;
	// At least one view is shown, since `hasList` is true whenever `hasMap` is false. On a phone
	// with `showMap` set, an error and no hotels, `canShowMap` is false, so the list appears
	// although the store still asks for the map.
	const hasMap = showMap && canShowMap;
	const hasList = isTablet || !hasMap;
	// Cell type and columns also form the list's key. Turning a tablet with both views from
	// portrait to landscape changes it from `split1` to `split2`, which mounts a new list instead
	// of changing the columns of the old one.
	const cellType = !isTablet ? 'list' : showMap ? 'split' : 'listWide';
	const columns = cellType === 'split' && width > height ? 2 : 1;
	// An empty list already has this button.
	const canReset = isFiltered && (showMap || hotels.length > 0);
	// Never true together with `canReset`: a failed search has no hotels in the store, while
	// `isFiltered` needs some. The two bars can therefore share the same place at the top, and one
	// inset is enough for the list.
	const canRetry = hasFailed && hotels.length > 0;
	return (
		<View style={[styles.fill, { backgroundColor }]}>
			<HotelsHeader canShowMap={canShowMap} results={results} />
			<HotelFiltersDisplay results={results} />
			<View style={styles.views}>
				{hasList && (
					<View style={{ flex: width > height ? 5 : 3 }}>
						{!isLoading && hotels.length === 0 && <NoHotels results={results} />}
						{!isLoading && hotels.length > 0 && (
							<HotelsList
								key={cellType + columns}
								cellType={cellType}
								columns={columns}
								hotels={hotels}
								onPress={openCard}
								results={results}
								topInset={canReset || canRetry ? barButtonHeight : 0}
							/>
						)}
					</View>
				)}
				{hasMap && (
					<View style={styles.map}>
						<HotelsMap
							isEmpty={!isLoading && hotels.length === 0}
							onOpenHotel={hasList ? undefined : openPinned}
							store={results.store}
						/>
					</View>
				)}
				{hasList && isLoading && (
					<LoadingScreen
						subtitle={DateFormatter.hotelSearchFormat(search.checkin, search.checkout)}
						title={search.city.city}
					/>
				)}
				{canReset && (
					<View style={styles.top}>
						<ResetFiltersBar onPress={() => results.resetFilters({ keepsOrder: true })} />
					</View>
				)}
				{canRetry && (
					<View style={styles.top}>
						<BarButton onPress={() => results.load()} text={LocalizedStrings.errors.retry} />
					</View>
				)}
				{showMap && isSlow && hotels.length === 0 && (
					<View style={styles.top}>
						<AnimatedProgressBar />
					</View>
				)}
			</View>
		</View>
	);
}

const styles = StyleSheet.create({
	fill: { flex: 1 },
	views: { flex: 1, flexDirection: 'row', overflow: 'hidden' },
	map: { flex: 3 },
	top: { left: 0, position: 'absolute', right: 0, top: 0 },
});
