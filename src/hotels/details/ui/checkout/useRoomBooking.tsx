import { useLayoutEffect } from 'react';
import { useStripeWrapper } from '@/booking/data/useStripeWrapper';
import { useSoleBooking } from '@/booking/ui/useSoleBooking';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Config } from '@/core/config/Config';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation, useCloseScreen } from '@/navigation/navigation';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { bookRoom } from '../../data/checkout/bookRoom';
import type { HotelBookingEnding } from '../../model/checkout/bookingEnding';
import type { HotelOrder } from '../../model/checkout/HotelBookRequest';
import { sampleConfirmation } from '../../model/checkout/sampleConfirmation';
import type { HotelsBookRouteParams } from '../../model/HotelBook';
import type { HotelBookConfirmationParams } from '../../model/HotelReservation';
import { HotelDetailsHeaderOpaqueLeft } from './HotelsBookNavigationOptions';

/** Books the room, and leads on to its reservation. */
export function useRoomBooking({
	checkin,
	checkout,
	hotelName,
	listItemId,
}: HotelsBookRouteParams) {
	const navigation = useAppNavigation();
	const close = useCloseScreen();
	const payments = useStripeWrapper();
	const { isBooking, start } = useSoleBooking();

	useLayoutEffect(() => {
		navigation.setOptions({
			gestureEnabled: !isBooking,
			headerLeft: () => !isBooking && <HotelDetailsHeaderOpaqueLeft />,
		});
	}, [navigation, isBooking]);

	/** A checkout that has done its work is no place to go back to. */
	const showConfirmation = (params: HotelBookConfirmationParams) =>
		navigation.replace('HotelBookConfirmation', {
			hotelName,
			checkin,
			checkout,
			...params,
			isNew: true,
		});
	const finish = (ending: HotelBookingEnding) => {
		if (ending.type === 'booked') {
			const { booking_id, email } = ending;
			showConfirmation({ booking_id, email });
		} else {
			const { text, endsCheckout } = ending;
			const { error } = LocalizedStrings.alerts;
			AlertHelper.showInfo(error, text, endsCheckout ? close : undefined);
		}
	};

	const book = (order: HotelOrder, paysInSheet: boolean) => {
		const tap = order.state.affiliateMode ? 'book_affiliate' : 'book';
		AnalyticsHelper.addTapButtonEvent(tap, 'HotelsBook');
		start(tap, async () => {
			if (Config.getBooleanValue('isSkipHotelCheckoutToConfirmationEnabled')) {
				return () => showConfirmation(sampleConfirmation(order.details, checkin, checkout));
			}
			const ending = await bookRoom({ order, paysInSheet, listItemId }, payments);
			return () => finish(ending);
		});
	};
	return { isBooking, book };
}
