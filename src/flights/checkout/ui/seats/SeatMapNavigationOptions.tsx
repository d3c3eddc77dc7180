/*
 * Header settings of a native-stack screen for choosing seats: a localized title and a close
 * button on the left.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { NavigationBarCloseButton } from '@/ui/screen/navigationBarButtons';

export const SeatMapNavigationOptions: NativeStackNavigationOptions = {
	title: LocalizedStrings.flights.booking.seatSelection.title,
	headerLeft: () => <NavigationBarCloseButton />,
};
