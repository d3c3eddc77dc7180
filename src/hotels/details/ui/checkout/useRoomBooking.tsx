import { useLayoutEffect, useRef } from 'react';
import { useStripeWrapper } from '@/booking/data/useStripeWrapper';
import { type BookingOutcome, unknownOutcome, useSoleBooking } from '@/booking/ui/useSoleBooking';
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

/** Books the room and opens its confirmation. */
export function useRoomBooking(
	{ checkin, checkout, hotelName, listItemId }: HotelsBookRouteParams,
	showOpenStep: () => void,
) {
	const navigation = useAppNavigation();
	const close = useCloseScreen();
	const payments = useStripeWrapper();
	const { isBooking, start } = useSoleBooking();
	/** Payment of an attempt that got no reply. */
	const payment = useRef<string>(undefined);

	useLayoutEffect(() => {
		navigation.setOptions({
			gestureEnabled: !isBooking,
			headerLeft: () => !isBooking && <HotelDetailsHeaderOpaqueLeft />,
		});
	}, [navigation, isBooking]);

	/** Replaces the checkout, so that going back doesn't lead to it. */
	const showConfirmation = (params: HotelBookConfirmationParams) =>
		navigation.replace('HotelBookConfirmation', {
			hotelName,
			checkin,
			checkout,
			...params,
			isNew: true,
		});
	const outcomeOf = (ending: HotelBookingEnding): BookingOutcome => {
		switch (ending.type) {
			case 'booked': {
				const { type, ...reservation } = ending;
				return { type, show: () => showConfirmation(reservation) };
			}
			case 'unknown':
				payment.current = ending.payment;
				return unknownOutcome;
			case 'failed': {
				const { type, text, endsCheckout, isCardRefused } = ending;
				const { error } = LocalizedStrings.alerts;
				// The payment step is the last one, so it is the open one.
				const next = endsCheckout ? close : isCardRefused ? showOpenStep : undefined;
				return { type, show: () => AlertHelper.showInfo(error, text, next) };
			}
		}
	};

	const book = (order: HotelOrder, paysInSheet: boolean) => {
		const tap = order.state.affiliateMode ? 'book_affiliate' : 'book';
		AnalyticsHelper.addTapButtonEvent(tap, 'HotelsBook');
		start(async () => {
			if (Config.getBooleanValue('isSkipHotelCheckoutToConfirmationEnabled')) {
				const sample = sampleConfirmation(order.details, checkin, checkout);
				return { type: 'booked', show: () => showConfirmation(sample) };
			}
			const attempt = { order, paysInSheet, listItemId, payment: payment.current };
			return outcomeOf(await bookRoom(attempt, payments));
		});
	};
	return { isBooking, book };
}
