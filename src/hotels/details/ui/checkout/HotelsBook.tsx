/*
 * Loads a room and runs its checkout in nested layers. HotelsBookNav ties everything to the payer,
 * RoomCheckout waits for the room, and HotelsBook joins the form state of useHotelCheckout with
 * the booking of useRoomBooking. The keys between the layers matter: a new payer or a new room
 * token remounts what lies below, so no form input or payment carries over.
 */
import type { RouteProp } from '@react-navigation/native';
import { useRef } from 'react';
import { sharedCheckoutScreens } from '@/booking/routes';
import { OpeningCheckout } from '@/booking/ui/OpeningCheckout';
import { CheckoutFrame, type CheckoutFrameHandle } from '@/booking/ui/steps/CheckoutFrame';
import { usePayer } from '@/booking/ui/usePayer';
import { useNextScreen } from '@/navigation/useNextScreen';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { Colors } from '@/ui/theme/Colors';
import type { RoomOnSale } from '../../model/checkout/HotelCheckoutState';
import type { HotelsBookRouteParams } from '../../model/HotelBook';
import type { HotelBookRoutes } from '../../routes';
import { BookingInfo } from './BookingInfo';
import { HotelCheckoutFoot } from './HotelCheckoutFoot';
import { HotelCheckoutSteps } from './HotelCheckoutSteps';
import { HotelCheckoutTop } from './HotelCheckoutTop';
import { useHotelCheckout } from './useHotelCheckout';
import { useRoomBooking } from './useRoomBooking';
import { useRoomOnSale } from './useRoomOnSale';

/**
 * Screens that the checkout can lead to: the charges from its top, the promotions from the promo
 * code form and the confirmation after booking. `as const` keeps the literal names for the type
 * checker.
 */
const nextScreens = [
	...sharedCheckoutScreens,
	'HotelChargeSummary',
	'Promotions',
	'HotelBookConfirmation',
] as const;

export function HotelsBookNav({
	route: { params },
}: {
	route: RouteProp<HotelBookRoutes, 'HotelsBook'>;
}) {
	useNextScreen(nextScreens);
	return <RoomCheckout key={usePayer()} params={params} />;
}

/** Loads everything that the checkout needs before showing it. */
function RoomCheckout({ params }: { params: HotelsBookRouteParams }) {
	// A loaded room takes precedence over a failure; until there is one, the opening screen gets
	// both the failure and the way to retry.
	const { room, failure, retry } = useRoomOnSale(params);
	if (room) return <HotelsBook key={room.tiny} params={params} room={room} />;
	return <OpeningCheckout failure={failure} retry={retry} />;
}

/** The checkout of one room: guests, then payment, then the book button. */
function HotelsBook({ room, params }: { room: RoomOnSale; params: HotelsBookRouteParams }) {
	// The parts below share this one object, which is how a promo code applied in the steps
	// reaches the banners at the top.
	const checkout = useHotelCheckout(room, params.listItemId);
	const frame = useRef<CheckoutFrameHandle>(null);
	// The ref is read when the callback runs, after a refused card, and not when it is created.
	// `isBooking` alone shows the loading screen, while either flag fixes the price.
	const { isBooking, mayBeBooked, book } = useRoomBooking(params, () =>
		frame.current?.showOpenStep(),
	);
	const { title, description, amenities } = room.book.room_info;
	return (
		<>
			<CheckoutFrame ref={frame}>
				<HotelCheckoutTop checkout={checkout} params={params} />
				<HotelCheckoutSteps checkout={checkout} isPriceFixed={isBooking || mayBeBooked} />
				{checkout.state.openStep === 'payment_information' && (
					<HotelCheckoutFoot
						checkout={checkout}
						onBook={() => book({ ...room, state: checkout.state }, checkout.paysInSheet)}
					/>
				)}
				<BookingInfo
					amenities={amenities}
					description={description}
					rules={room.book.important_information}
					title={title}
				/>
			</CheckoutFrame>
			{isBooking && (
				<LoadingScreen
					spinnerColor={Colors.white}
					style={{ backgroundColor: 'rgba(0, 0, 0, 0.7)' }}
				/>
			)}
		</>
	);
}
