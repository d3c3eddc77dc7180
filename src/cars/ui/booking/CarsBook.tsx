/*
 * Runs the checkout of one car offer, from loading its contract to booking it. Three nested
 * components split the lifetimes: the outer one starts afresh for another payer, the middle one
 * holds the state of a running booking, and the inner one holds the form for a single offer. The
 * parts of the form share one store, which the pages for trip details and conditions also receive.
 * Once the last step is open, the foot offers the book button, which starts the booking through
 * `useBookCar`.
 */
import type { RouteProp } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { sharedCheckoutScreens } from '@/booking/routes';
import { OpeningCheckout } from '@/booking/ui/OpeningCheckout';
import { Agreements } from '@/booking/ui/steps/Agreements';
import { BookButton } from '@/booking/ui/steps/BookButton';
import { CarBookingDetailsBanner } from '@/booking/ui/steps/BookingDetailsBanner';
import {
	CheckoutFrame,
	type CheckoutFrameHandle,
	useHasTripBeside,
} from '@/booking/ui/steps/CheckoutFrame';
import { usePayer } from '@/booking/ui/usePayer';
import { useSoleBooking } from '@/booking/ui/useSoleBooking';
import { useUserCurrencyContext } from '@/contexts/session';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Constants } from '@/core/constants/Constants';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { LiveParam } from '@/navigation/LiveParam';
import { useAppNavigation } from '@/navigation/navigation';
import { useNextScreen } from '@/navigation/useNextScreen';
import { ChargeRow } from '@/ui/price/ChargeRow';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { Space, Typography } from '@/ui/theme/theme';
import { carBookQuery } from '../../data/booking/requests';
import type { CarBookInfo } from '../../model/booking/CarBookInfo';
import { canBook, isLastStepOpen } from '../../model/booking/steps';
import type { CarBookRoutes, CarsBookParams } from '../../routes';
import { CarsBookNavigationOptions } from '../carHeaders';
import { CarBookSteps } from './steps/CarBookSteps';
import { TripDetailsColumn } from './trip/TripDetails';
import { useBookCar } from './useBookCar';
import { type OpenCarBooking, useCarBooking } from './useCarBooking';

type SoleBooking = ReturnType<typeof useSoleBooking>;

const nextScreens = [
	...sharedCheckoutScreens,
	'TripDetails',
	'BookingConditions',
	'CarsBookConfirmation',
] as const;

export function CarsBook({ route: { params } }: { route: RouteProp<CarBookRoutes, 'CarsBook'> }) {
	useNextScreen(nextScreens);
	// The payer is the key, so a change of payer mounts the whole checkout again and no entered
	// state carries over.
	return <CarCheckout key={usePayer()} params={params} />;
}

/** The checkout for a car. A link may open another offer in the same screen, which resets it. */
function CarCheckout({ params }: { params: CarsBookParams }) {
	// This state lives above the keyed `CarBook`. Another token resets the form, but a booking
	// that is already running is still known here and keeps the header's buttons hidden.
	const sole = useSoleBooking('cars');
	useBusyHeader(sole.isBooking);
	return <CarBook key={params.contract_token} params={params} sole={sole} />;
}

const nothing = () => null;

/** Hides the header's buttons during the booking. */
function useBusyHeader(isBusy: boolean) {
	const navigation = useAppNavigation();
	// A layout effect runs before the screen is painted, so the buttons don't linger for a frame
	// once the booking has started.
	useLayoutEffect(() => {
		// The buttons are restored from the same options that the screen table registers for this
		// route.
		const { headerLeft, headerRight } = CarsBookNavigationOptions;
		navigation.setOptions(
			isBusy ? { headerLeft: nothing, headerRight: nothing } : { headerLeft, headerRight },
		);
	}, [navigation, isBusy]);
}

function CarBook({ params, sole }: { params: CarsBookParams; sole: SoleBooking }) {
	const { booking, state, accountEmail } = useCarBooking(
		params,
		sole.isBooking || sole.mayBeBooked,
	);
	const hasTwoColumns = useHasTripBeside();
	const frame = useRef<CheckoutFrameHandle>(null);
	// The frame is looked up when the callback runs, not now: during loading it isn't mounted yet.
	// If it is gone by then, the call does nothing.
	const book = useBookCar(booking, params, sole.start, () => frame.current?.showOpenStep());
	const { bookInfo } = state;
	// The hooks must stay above this return, since React needs the same hooks in each render, with
	// or without a contract.
	if (!bookInfo) return <Opening params={params} />;

	const step = { booking, state, accountEmail };
	// With two columns the trip stands beside the steps, so the banner that leads to it is left
	// out. While a booking runs, the loading screen is a cover and the steps stay mounted beneath
	// it, which keeps their state.
	return (
		<CheckoutFrame
			cover={sole.isBooking && <LoadingScreen />}
			ref={frame}
			trip={<TripDetailsColumn bookInfo={bookInfo} />}
		>
			{!hasTwoColumns && <Banner {...step} bookInfo={bookInfo} subtitle={params.subtitle} />}
			<CarBookSteps {...step} />
			{isLastStepOpen(state) && <Foot {...step} bookInfo={bookInfo} onBook={book} />}
		</CheckoutFrame>
	);
}

function Opening({ params }: { params: CarsBookParams }) {
	// Reads the contract's query for its error alone. Retrying fetches that same query again, and
	// `CarBook` replaces this view as soon as the contract is in its state.
	const { error, refetch } = useQuery(carBookQuery(params));
	return <OpeningCheckout failure={error} retry={refetch} />;
}

type BannerProps = OpenCarBooking & { bookInfo: CarBookInfo; subtitle?: string };

/**
 * A contract may lack any of these values, and the banner then gets an empty string. The airport
 * takes precedence: a stop with both an airport and an address shows the airport, and the address
 * appears just when the airport is missing.
 */
function Banner({ booking, bookInfo: { pickup, dropoff }, subtitle = '' }: BannerProps) {
	const navigation = useAppNavigation();
	return (
		<CarBookingDetailsBanner
			dropoffDate={dropoff.date ?? ''}
			dropoffLocation={dropoff.airport ?? dropoff.address ?? ''}
			dropoffTime={dropoff.time ?? ''}
			onPress={() => {
				AnalyticsHelper.addTapButtonEvent('trip_details', 'CarsBook');
				// The parameter carries the store itself, not a snapshot of the contract.
				navigation.navigate('TripDetails', { subtitle, booking: new LiveParam(booking.store) });
			}}
			pickupDate={pickup.date ?? ''}
			pickupLocation={pickup.airport ?? pickup.address ?? ''}
			pickupTime={pickup.time ?? ''}
		/>
	);
}

type FootProps = OpenCarBooking & {
	bookInfo: CarBookInfo;
	onBook: () => void;
};

/**
 * The link words go into the sentence through `toc` and also into `links` below. Using the same
 * constants for both keeps them equal in each language.
 */
const { toc, tocBookingLink, tocLink } = LocalizedStrings.cars.booking.paymentInformation;

/** The agreements and the book button. */
function Foot({ booking, state, accountEmail, bookInfo, onBook }: FootProps) {
	const navigation = useAppNavigation();
	const { currency_code, currency_rate } = useUserCurrencyContext();
	const { hasAgreedToTerms, bookPostInfo } = state;
	const { marketing_selected } = bookPostInfo;
	// A missing amount counts as 0, which means paying later. With a total of 200 and `pay_now` of
	// 50, the row shows 200, while the button gets 50 and isn't in its pay-later form.
	const payNow = bookInfo.price.pay_now ?? 0;
	return (
		<View style={styles.foot}>
			<Agreements
				hasAgreedToTerms={hasAgreedToTerms}
				links={[
					{
						words: tocBookingLink,
						onPress: () =>
							navigation.navigate('BookingConditions', { booking: new LiveParam(booking.store) }),
					},
					{ words: tocLink, name: 'terms', path: Constants.URLS_CARS_TERMS },
				]}
				onToggleMarketing={() => booking.changeInfo({ marketing_selected: !marketing_selected })}
				onToggleTerms={() => booking.store.setState({ hasAgreedToTerms: !hasAgreedToTerms })}
				screen="CarsBook"
				terms={toc(tocBookingLink, tocLink)}
				wantsMarketing={marketing_selected}
			/>
			<ChargeRow
				look={Typography.heading}
				price={bookInfo.price.total}
				title={LocalizedStrings.cars.booking.details.totalCharges}
			/>
			<BookButton
				currencyCode={currency_code}
				currencyRate={currency_rate}
				disabled={!canBook(state, accountEmail)}
				// The contract's amount decides, which may differ from the offer.
				isPayLater={payNow <= 0}
				onPress={onBook}
				price={payNow}
			/>
		</View>
	);
}

const styles = StyleSheet.create({ foot: { gap: Space.m } });
