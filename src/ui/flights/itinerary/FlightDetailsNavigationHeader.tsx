import { useRoute } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { HeaderTitle } from '../../headers/HeaderTitle';

interface Props {
	title: string;
	srcCode?: string;
	dstCode?: string;
}

/** The title of the screens between an itinerary and its booking. */
export function FlightDetailsNavigationHeader({ title, srcCode, dstCode }: Props) {
	const subtitle = srcCode && dstCode && `${srcCode} - ${dstCode}`;
	return <HeaderTitle subtitle={subtitle} title={title} />;
}

/**
 * Header options for the screens that book a flight. The title names the trip as soon as the
 * route's parameters do.
 */
export const tripHeader = (title: string): NativeStackNavigationOptions => ({
	headerTitle: () => <Title title={title} />,
});

export const BookingNavigationOptions = tripHeader(LocalizedStrings.flights.booking.title);

function Title({ title }: { title: string }) {
	const { params } = useRoute();
	const codes: { srcCode?: string; dstCode?: string } | undefined = params;
	return <FlightDetailsNavigationHeader title={title} {...codes} />;
}
