/*
 * Loads a reservation and shows its status, stay, hotel, charges and rules, with a button to
 * cancel it if the backend sent a token for that. A new booking is treated differently throughout:
 * it shows its number from the params while the rest loads, and keeps showing it if loading fails,
 * whereas an older reservation that can't be loaded is explained in a popup and the screen closes.
 * Cancelling goes through a question and a mutation whose outcome is told even after the screen is
 * gone. `Reservation` draws the loaded part and holds whether the customer's details are open.
 */
import type { RouteProp } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { LayoutAnimation, ScrollView, StyleSheet, View } from 'react-native';
import { HotelBookingDetailsBanner } from '@/booking/ui/steps/BookingDetailsBanner';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { printableErrorMessage } from '@/core/backend/backendErrors';
import { Constants } from '@/core/constants/Constants';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { convertToSlugName } from '@/core/text/slugs';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation, useCloseScreen } from '@/navigation/navigation';
import { useCloseOnSignOut } from '@/navigation/useCloseOnSignOut';
import { links } from '@/platform/links/links';
import { focusPart } from '@/platform/screen/screenFocus';
import { showNotice } from '@/ui/notices/showNotice';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { afterPopup } from '@/ui/popups/afterPopup';
import { useFailureMessage } from '@/ui/popups/useFailureMessage';
import { ReviewHelper } from '@/ui/review/ReviewHelper';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { Spinner } from '@/ui/screen/Spinner';
import { useBottomInset } from '@/ui/screen/useBottomInset';
import { useSidePadding } from '@/ui/screen/useSidePadding';
import { Radius, Roles, Space, themedStyle, useTheme } from '@/ui/theme/theme';
import { useCancelReservation, useReservations } from '../../data/checkout/reservations';
import { chargesOfReservation } from '../../model/checkout/charges';
import { fullAddress } from '../../model/HotelDetails';
import type { HotelReservation } from '../../model/HotelReservation';
import type { HotelBookRoutes } from '../../routes';
import { BookingInfo } from '../checkout/BookingInfo';
import { HotelChargeSummary } from '../checkout/HotelChargeSummary';
import { HotelDetailsInfo } from '../HotelDetailsInfo';
import { CreditsEarned } from './CreditsEarned';
import { CustomerInformation } from './CustomerInformation';
import { Status } from './Status';

const { alerts, cars, flights, hotel: texts } = LocalizedStrings;

/**
 * A hotel reservation, with a button to cancel it. Right after booking, its number is shown before
 * the rest is loaded.
 */
export function HotelBookConfirmation({
	route: { params },
}: {
	route: RouteProp<HotelBookRoutes, 'HotelBookConfirmation'>;
}) {
	const styles = getStyles(useTheme());
	const paddingHorizontal = useSidePadding(Space.m);
	const paddingBottom = Space.m + useBottomInset();
	// Without a number, `booking_id` is an empty text, which `withNumber` takes as a sign to add
	// nothing.
	const { isNew, booking_id = '' } = params;
	const navigation = useAppNavigation();
	const close = useCloseScreen();
	const { data: reservation, error } = useReservations(params);
	const cancellation = useCancelReservation(params);
	useCloseOnSignOut();

	// The header names the hotel, as the checkout's did. The title below it says that it is booked.
	const card = useRef<View>(null);
	useEffect(() => {
		if (isNew) focusPart(card.current);
	}, [isNew]);

	// A boolean rather than the reservation itself, so that a reload, which may bring a new
	// object, doesn't mark the booking again.
	const isDone = Boolean(isNew && reservation);
	useEffect(() => {
		if (isDone) ReviewHelper.mark('BOOKING');
	}, [isDone]);

	// Copies the name and dates into the route's params, which is where the header can find them.
	// The effect doesn't depend on the params, so setting them doesn't run it again.
	useEffect(() => {
		if (!reservation) return;
		const { hotel, itinerary } = reservation;
		const { check_in: checkin, check_out: checkout } = itinerary;
		navigation.setParams({ hotelName: hotel.name, checkin, checkout });
	}, [navigation, reservation]);

	// Adds the number after a blank line: for 77 the text ends in "Trip Number: 77", so travellers
	// can quote it even when nothing else was loaded.
	const withNumber = (text: string) =>
		booking_id ? `${text}\n\n${texts.booking.statusTitle} ${booking_id}` : text;

	// An error alone isn't enough. If a reload fails while an earlier reservation is at hand, that
	// one stays on screen and no popup appears.
	const isMissing = error !== null && !reservation;
	const explain = () => {
		// Right after booking, the text must not say that the reservation doesn't exist.
		const { errorConfirmationGeneral, errorConfirmationNotFound } = texts.booking;
		return withNumber(
			isNew ? errorConfirmationGeneral : printableErrorMessage(error, errorConfirmationNotFound),
		);
	};
	// A new booking passes no action for OK, because closing would take away the only view of its
	// number.
	useFailureMessage(isMissing, explain, isNew ? undefined : close);

	// Asks first, then sends the token. A success gives a short notice and a failure gives a popup
	// with the trip number.
	const cancel = (token: string) => {
		const { cancellationTitle, cancellationMessage } = texts.booking;
		const tell = (failure: unknown) =>
			AlertHelper.showInfo(alerts.error, withNumber(printableErrorMessage(failure)));
		// The handlers hang on the promise of `mutateAsync`, not on this component, so they run
		// even if it has been unmounted. `afterPopup` holds the error back for the question that
		// has just been answered.
		AlertHelper.showOkDestructiveCancel(cancellationTitle, cancellationMessage, {
			okButtonTitle: alerts.yes,
			cancelButtonTitle: alerts.no,
			// Travellers who have left this screen must also learn that the room may still be booked.
			okAction: () =>
				cancellation.mutateAsync(token).then(
					() => showNotice(cars.booking.cancelled),
					(failure) => afterPopup(() => tell(failure)),
				),
		});
	};

	// Only the popup is left to show here, and its OK closes the screen.
	if (isMissing && !isNew) return null;
	// While a cancellation is pending this also removes its button, so it can't be pressed twice.
	// A new booking skips the wait for the reservation.
	if (cancellation.isPending || !(reservation || isNew)) return <LoadingScreen />;
	// Stands in until a new booking has loaded: the number from the params and "Confirmed", which
	// `Status` turns into its success title. If loading fails, this stays and just the spinner
	// goes.
	const { id: bookingNumber, status } = reservation?.itinerary ?? {
		id: booking_id,
		status: 'Confirmed',
	};
	// Without a token `Status` gets no `onCancel` and draws no button.
	const token = reservation?.actions?.cancel;
	return (
		<ScrollView
			contentContainerStyle={{ padding: Space.m, paddingBottom, paddingHorizontal }}
			style={styles.screen}
		>
			<Status
				bookingNumber={bookingNumber}
				onCancel={token ? () => cancel(token) : undefined}
				ref={card}
				statusText={status}
			/>
			{reservation && <Reservation reservation={reservation} />}
			{!reservation && !isMissing && (
				<View style={styles.loading}>
					<Spinner />
				</View>
			)}
		</ScrollView>
	);
}

/**
 * The loading screen shown during a cancellation unmounts this component, so the details are
 * closed again afterwards.
 */
function Reservation({ reservation }: { reservation: HotelReservation }) {
	const styles = getStyles(useTheme());
	const [hasDetails, setHasDetails] = useState(false);
	// `credit` may be absent, zero or negative, and the box appears only above 0. The `!!` keeps a
	// bare 0 from being rendered as a child.
	const { hotel, itinerary, itinerary_details, credit } = reservation;
	const { customer, room_type } = itinerary_details;

	const toggleDetails = () => {
		AnalyticsHelper.addTapButtonEvent('customer_details', 'HotelBookConfirmation');
		// The animation applies to the next layout change, so it has to be configured before the
		// state is set.
		if (DeviceProfile.isIOS) {
			LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
		}
		setHasDetails(!hasDetails);
	};
	return (
		<>
			<HotelBookingDetailsBanner
				buttonTitle={
					hasDetails ? flights.booking.hideDetailsButton : flights.booking.viewDetailsButton
				}
				fromDate={itinerary.check_in}
				headerTitle={texts.booking.travelerInformation}
				onPress={toggleDetails}
				toDate={itinerary.check_out}
			/>
			{hasDetails && <CustomerInformation info={customer ?? {}} />}
			<View style={styles.hotel}>
				<HotelDetailsInfo
					address={fullAddress(hotel, { withCountry: true })}
					name={hotel.name}
					onPress={() => openHotel(reservation)}
					ratings={hotel.ratings}
					showRatingDetails
				/>
			</View>
			<HotelChargeSummary {...chargesOfReservation(reservation)}>
				{!!credit && credit > 0 && <CreditsEarned credit={credit} />}
			</HotelChargeSummary>
			<BookingInfo description={room_type} rules={reservation.important_information} />
		</>
	);
}

/** Opens the hotel by its link, for the same stay. */
function openHotel({ hotel, itinerary: { check_in, check_out } }: HotelReservation) {
	// The fallback keeps the third segment filled if the name yields no slug; otherwise the dates
	// would follow an empty one. Hotel 42 from 2030-05-08 to 2030-05-10 gives
	// `hotel/42/<slug>/2030-05-08/2030-05-10`.
	const slug = convertToSlugName(hotel.name) || 'hotel';
	const path = ['hotel', hotel.id, slug, check_in, check_out].join('/');
	// A link that fails to open is reported to analytics, and the traveller stays on this screen.
	links.open(`${Constants.TARVOLIN_CUSTOM_PREFIX}${path}`).catch((error) => {
		AnalyticsHelper.handleError('HotelBookConfirmation.openHotel', error);
	});
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { backgroundColor: colors.page },
		loading: { alignItems: 'center' },
		hotel: { borderRadius: Radius.large, marginBottom: Space.m, overflow: 'hidden' },
	}),
);
