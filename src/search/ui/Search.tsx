import type { RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocationContext } from '@/contexts/location/useLocationContext';
import { Colors } from '@/ui/theme/Colors';
import { DarkColors } from '@/ui/theme/DarkColors';
import { themedStyle } from '@/ui/theme/themedStyle';
import { useTheme } from '@/ui/theme/useTheme';
import type { PickedSearch } from '../model/SuggestionProps';
import type { SearchRoutes } from '../routes';
import { useCarStarts } from './cars/useCarStarts';
import { useFlightActions } from './flights/useFlightActions';
import { useFlightStarts } from './flights/useFlightStarts';
import { useHotelStarts } from './hotels/useHotelStarts';
import { RecentSearches } from './recentSearches/RecentSearches';
import { SearchFormOfType } from './SearchFormOfType';
import { SearchTypes } from './SearchTypes';
import { useSearchForms } from './useSearchForms';
import { useViewType } from './useViewType';

type Props = { route: RouteProp<SearchRoutes, 'Search'> };

/** Where every search begins: a form, and the searches of before. */
export function Search({ route: { params } }: Props) {
	const styles = getStyles(useTheme());
	const airport = useLocationContext()?.airport ?? params?.nearestAirport;
	const [viewType, setViewType] = useViewType(params?.viewType);
	const forms = useSearchForms(params, airport);
	const flights = useFlightStarts(forms);
	const hotels = useHotelStarts(forms);
	const cars = useCarStarts(forms);

	const { changeDestination } = useFlightActions(forms);
	const askForDestination = useEffectEvent(changeDestination);
	const asksForDestination = params?.showDestinationPicker;
	useEffect(() => {
		if (asksForDestination !== undefined) askForDestination();
	}, [asksForDestination]);

	const repeat = ({ type, meta }: PickedSearch) => {
		switch (type) {
			case 'flight':
				return flights.repeat(meta);
			case 'favorite':
				return flights.openTracked(meta);
			case 'hotel':
				return hotels.repeat(meta);
			case 'nearest':
				return hotels.searchForTonight(meta);
			case 'car':
				return cars.repeat(meta);
		}
	};
	return (
		<View style={styles.screen}>
			<View style={styles.column}>
				<SearchTypes onSelect={setViewType} selected={viewType} />
				<RecentSearches currentLocation={airport} onSuggestionTap={repeat} viewType={viewType}>
					<SearchFormOfType
						forms={forms}
						nearestAirport={airport}
						starts={{ flights, hotels, cars }}
						viewType={viewType}
					/>
				</RecentSearches>
			</View>
		</View>
	);
}

const palette = { light: Colors.white, dark: DarkColors.background };

const getStyles = themedStyle(palette, (background) =>
	StyleSheet.create({
		screen: { alignItems: 'center', backgroundColor: background, flex: 1 },
		column: { flex: 1, maxWidth: 600, width: '100%' },
	}),
);
