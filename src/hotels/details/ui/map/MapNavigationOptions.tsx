/*
 * Sets up the header of the full map: themed colours, a close button instead of the back button,
 * and a title read from the route's params.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ThemedOptions } from '@/navigation/ScreenTable';
import { HeaderTitle } from '@/ui/headers/HeaderTitle';
import { NavigationBarCloseButton } from '@/ui/screen/navigationBarButtons';
import { getThemeHeaderOptions } from '@/ui/theme/navigationOptions';
import type { HotelModalRoutes } from '../../routes';

export const MapNavigationOptions: ThemedOptions = ({ theme }) => ({
	...getThemeHeaderOptions(theme.dark ? 'dark' : 'light'),
	headerBackVisible: false,
	headerLeft: () => <NavigationBarCloseButton />,
	// An element, not a direct call, since `Title` uses a hook and needs a component of its own.
	headerTitle: () => <Title />,
});

function Title() {
	const { hotelName = '', dates } = useRoute<RouteProp<HotelModalRoutes, 'Map'>>().params;
	return <HeaderTitle subtitle={dates} title={hotelName} />;
}
