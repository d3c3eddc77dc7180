/*
 * Connects the place picker to navigation. The route's parameters supply both the kind of place to
 * ask for and the callback for the result; the picker itself knows nothing about screens and just
 * hands over the picked row.
 */
import type { RouteProp } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import type { PickedPlace } from '@/core/searches/SuggestionProps';
import { useAppNavigation, useCloseScreen } from '@/navigation/navigation';
import type { ThemedOptions } from '@/navigation/ScreenTable';
import { NavigationBarCloseButton } from '@/ui/screen/navigationBarButtons';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { getLightHeaderOptions } from '@/ui/theme/navigationOptions';
import type { SearchModalRoutes } from '../../routes';
import { LocationSuggestions } from './LocationSuggestions';
import { placeTexts } from './placeTexts';

type Props = { route: RouteProp<SearchModalRoutes, 'LocationSuggestions'> };

/** The place picker as a screen: it closes before it returns the place to its caller. */
export function LocationSuggestionsScreen({ route: { params } }: Props) {
	// The callback arrives wrapped, so it is kept apart from the plain settings that go to the
	// picker.
	const { onPress, ...wanted } = params;
	const { title } = placeTexts[params.direction];
	const navigation = useAppNavigation();
	const close = useCloseScreen();
	// A layout effect runs before the screen is painted, so the blank title from the options
	// doesn't show first.
	useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

	const pick = (picked: PickedPlace) => {
		// A second tap during the closing finds nothing left to close, and so doesn't return
		// another place.
		if (close()) onPress.value(picked);
	};
	return <LocationSuggestions {...wanted} onPress={pick} />;
}

/** The screen itself sets the title, which depends on the requested place. */
export const LocationSuggestionsNavigationOptions: ThemedOptions = ({ theme }) => ({
	...getLightHeaderOptions(theme.dark ? 'dark' : 'light'),
	title: '',
	headerLeft: ({ tintColor }) => (
		<NavigationBarCloseButton
			_testID={TestIDGenerator.Suggestions.navigation.closeButton}
			tintColor={tintColor}
		/>
	),
});
