import { useRoute } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { HeaderTitle } from '@/ui/headers/HeaderTitle';
import { NavigationBarLeftButton } from '@/ui/screen/navigationBarButtons';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';

interface Booked {
	hotelName?: string;
	/** "YYYY-MM-DD", like `checkout`. */
	checkin?: string;
	checkout?: string;
}

/** Closes the first screen of a stack, and goes back from all others. */
export const HotelDetailsHeaderOpaqueLeft = () => (
	<NavigationBarLeftButton _testID={TestIDGenerator.Hotels.button.close} />
);

/** The hotel's name and the dates of the stay. */
const HotelDetailsHeaderOpaqueTitle = ({ hotelName = '', checkin, checkout }: Booked) => (
	<HeaderTitle
		subtitle={checkin && checkout && DateFormatter.hotelSearchFormat(checkin, checkout)}
		title={hotelName}
	/>
);

function Title() {
	const { params } = useRoute();
	const booked: Booked | undefined = params;
	return <HotelDetailsHeaderOpaqueTitle {...booked} />;
}

/**
 * Header options of all screens in the hotel checkout. The header calls these functions itself, so
 * they can't be components, which may use hooks.
 */
export const HotelsBookNavigationOptions: NativeStackNavigationOptions = {
	headerLeft: () => <HotelDetailsHeaderOpaqueLeft />,
	headerTitle: () => <Title />,
};
