import { useLayoutEffect, useRef } from 'react';
import { useStripeWrapper } from '@/booking/data/useStripeWrapper';
import { type BookingOutcome, unknownOutcome, useSoleBooking } from '@/booking/ui/useSoleBooking';
import { useTopic } from '@/contexts/useTopic';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Config } from '@/core/config/Config';
import { EVENTS_USER_DID_LEAVE } from '@/core/constants/topics';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation, useCloseScreen } from '@/navigation/navigation';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { bookRoom, cancelUnsent, type RoomPayment } from '../../data/checkout/bookRoom';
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
	const { isBooking, mayBeBooked, start } = useSoleBooking('hotels');
	const payment = useRef<RoomPayment>({});

	useLayoutEffect(() => {
		navigation.setOptions({
			gestureEnabled: !isBooking,
			headerLeft: () => !isBooking && <HotelDetailsHeaderOpaqueLeft />,
		});
	}, [navigation, isBooking]);

	// The payment must not pay for the next user, also when the session has only expired.
	useTopic(EVENTS_USER_DID_LEAVE, () => {
		// A running booking still belongs to the old user and keeps its payment.
		if (!isBooking) cancelUnsent(payment.current).catch(() => {});
		payment.current = {};
	});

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
		const attempt = { order, paysInSheet, listItemId, payment: payment.current };
		start(async () => {
			// The session has ended during the question before another attempt. The order has its card.
			if (attempt.payment !== payment.current) return undefined;
			if (Config.getBooleanValue('isSkipHotelCheckoutToConfirmationEnabled')) {
				const sample = sampleConfirmation(order.details, checkin, checkout);
				return { type: 'booked', show: () => showConfirmation(sample) };
			}
			return outcomeOf(await bookRoom(attempt, payments));
		});
	};
	return { isBooking, mayBeBooked, book };
}
