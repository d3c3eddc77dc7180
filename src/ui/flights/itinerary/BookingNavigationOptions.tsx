import { useRoute } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { FlightDetailsNavigationHeader } from './FlightDetailsNavigationHeader';

/** The header of the screens on which a flight is booked: it names the trip as soon as the route does. */
export const BookingNavigationOptions: NativeStackNavigationOptions = {
	headerTitle: () => <Title />,
};

function Title() {
	const { params } = useRoute();
	const codes: { srcCode?: string; dstCode?: string } | undefined = params;
	return (
		<FlightDetailsNavigationHeader title={LocalizedStrings.flights.booking.title} {...codes} />
	);
}
