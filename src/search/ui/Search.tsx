import type { RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocationContext } from '@/contexts/location';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { themedStyle, useTheme } from '@/ui/theme/theme';
import type { SearchRoutes } from '../routes';
import { useFlightActions } from './flights/useFlightActions';
import { RecentSearches } from './recentSearches/RecentSearches';
import { useSearchAgain } from './recentSearches/useSearchAgain';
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
	const searchAgain = useSearchAgain(forms);

	const { changeDestination } = useFlightActions(forms);
	const askForDestination = useEffectEvent(changeDestination);
	const asksForDestination = params?.showDestinationPicker;
	useEffect(() => {
		if (asksForDestination !== undefined) askForDestination();
	}, [asksForDestination]);

	return (
		<View style={styles.screen}>
			<View style={styles.column}>
				<SearchTypes onSelect={setViewType} selected={viewType} />
				<RecentSearches currentLocation={airport} onSuggestionTap={searchAgain} viewType={viewType}>
					<SearchFormOfType forms={forms} nearestAirport={airport} viewType={viewType} />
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
