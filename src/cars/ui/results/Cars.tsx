/*
 * Runs a car search from the route's params and shows its state: loading, a list of offers, or the
 * reason why there are none. The params are first turned into a rental that is still possible, and
 * that `search` feeds the results, the header and the opening of an offer. `useCarResults`
 * supplies the data and the filters, and `useOffers` handles what happens when offers are seen or
 * pressed.
 */
import type { RouteProp } from '@react-navigation/native';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { IsDateFromPast } from '@/core/dates/dayPredicates';
import type { CarSearchParams } from '@/core/searches/CarSearchParams';
import { possibleRental } from '@/core/searches/rentalTimes';
import { useAppNavigation } from '@/navigation/navigation';
import { useDateRenewal } from '@/navigation/useDateRenewal';
import { useNextScreen } from '@/navigation/useNextScreen';
import { ResetFiltersBar } from '@/ui/filters/ResetFiltersBar';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Roles, useTheme } from '@/ui/theme/theme';
import { modifiedFilters } from '../../model/results/CarFilters';
import { isReturned } from '../../model/results/carSearch';
import type { CarResultsRoutes } from '../../routes';
import { CarsList } from './CarsList';
import { CarFiltersDisplay } from './filters/CarFiltersDisplay';
import { CarsNavigationHeader } from './header/CarsNavigationHeader';
import { NoCars } from './NoCars';
import { useCarResults } from './useCarResults';
import { useOffers } from './useOffers';

export function Cars({ route: { params } }: { route: RouteProp<CarResultsRoutes, 'CarsList'> }) {
	// The pick-up of a link or a recent search may have passed. An open search keeps its times until
	// its day has passed.
	const search = useMemo(() => ({ ...params, ...possibleRental(params) }), [params]);
	const navigation = useAppNavigation();
	useDateRenewal(() => {
		// The new times go into the route's params and not into local state. Changed params make
		// the memo above run again, so the results and the header move to the new day together.
		if (IsDateFromPast(search.initialPickupDate)) navigation.setParams(possibleRental(search));
	});
	const results = useCarResults(search);
	const { shown, filters, resetFilters, isLoading } = results;
	// Gets the filtered offers, the same array that the list displays, so the places reported by
	// the list fit it.
	const { didSee, open } = useOffers(search, shown);
	const { page: backgroundColor } = Roles[useTheme()];
	useNextScreen('CarsBook');
	// While loading, neither the filters nor a list is drawn. Afterwards the bar that resets the
	// filters appears only above at least one car, because `NoCars` has its own button for an
	// empty list.
	return (
		<View style={[styles.fill, { backgroundColor }]}>
			<CarsNavigationHeader search={search} />
			<View style={styles.fill}>
				{isLoading ? (
					<LoadingCars search={search} />
				) : (
					<>
						<CarFiltersDisplay {...results} />
						{modifiedFilters(filters).length > 0 && shown.length > 0 && (
							<ResetFiltersBar onPress={resetFilters} />
						)}
						{shown.length > 0 ? (
							<CarsList
								isRefreshing={results.isRefreshing}
								offers={shown}
								onPress={open}
								onRefresh={results.refresh}
								onSee={didSee}
							/>
						) : (
							<NoCars {...results} />
						)}
					</>
				)}
			</View>
		</View>
	);
}

function LoadingCars({ search }: { search: CarSearchParams }) {
	const { initialPickupCityName: from, initialDropoffCityName: to } = search;
	// Pick-up first, then drop-off; joined with a dash they form the second line of the loading
	// screen.
	const moments = [
		DateFormatter.carHeaderDateTimeFormat(search.initialPickupDate, search.initialPickupTime),
		DateFormatter.carHeaderDateTimeFormat(search.initialDropoffDate, search.initialDropoffTime),
	];
	// A car returned to where it was picked up needs one city, such as "Rome"; otherwise both are
	// named, as in "Rome - Milan".
	return (
		<LoadingScreen
			subtitle={moments.join(' - ')}
			testID={TestIDGenerator.Cars.loadingScreen}
			title={isReturned(search) ? from : `${from} - ${to}`}
		/>
	);
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
