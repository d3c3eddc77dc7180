/*
 * Decides where the user goes after a booking, and returns that action for the close button while
 * the system back button runs the same one. Loaded hotels come first, then the itinerary of the
 * other flight, and otherwise the whole flow is closed.
 */
import { StackActions, useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import { Config } from '@/core/config/Config';
import { closeFlow, useAppNavigation } from '@/navigation/navigation';
import { useSteadyAction } from '@/navigation/useSteadyAction';
import { backButton } from '@/platform/screen/backButton';
import { useHotelsAtDestination } from '../../data/useHotelsAtDestination';
import type { FlightBookConfirmationParams } from '../../routes';

/** Closes a finished booking, and returns to the flight that is still to be booked, if any. */
export function useLeaveBooking({
	charges,
	showBookOtherFlightReminder: otherFlight,
}: FlightBookConfirmationParams) {
	const navigation = useAppNavigation();
	const { key } = useRoute();
	// A remaining flight rules out hotels, so the first two branches of leave never compete.
	const offersHotels = !otherFlight && Config.getBooleanValue('isShowHotelsAfterBookingEnabled');
	const hotels = useHotelsAtDestination(charges.trip, offersHotels);

	/** On wide tablets the itinerary stands beside the results, and not in this stack. */
	const hasItinerary = () =>
		navigation.getState().routes.some(({ name }) => name === 'FlightDetails');

	const leave = () => {
		if (hotels) {
			navigation.popTo('Tab', {
				screen: 'SearchTab',
				params: {
					screen: 'Hotels',
					initial: false,
					params: { screen: 'HotelsList', params: hotels },
				},
			});
		} else if (otherFlight && hasItinerary()) {
			// Merging without new params keeps those the itinerary already has.
			navigation.dispatch(StackActions.popTo('FlightDetails', undefined, { merge: true }));
		} else {
			closeFlow(key);
		}
	};

	// Returning true marks the press as handled, so the default back step doesn't follow.
	const leaveByButton = useSteadyAction(() => {
		leave();
		return true;
	});
	useFocusEffect(useCallback(() => backButton.subscribe(leaveByButton), [leaveByButton]));
	return leave;
}
