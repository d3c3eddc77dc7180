/*
 * Ties the checkout together: the outer component settles whose checkout it is, and the inner one
 * runs it. `useCheckout` supplies the checkout object and its current state, which flow down to
 * the top, the steps and the booking controls, while `useBooking` takes the checkout object and
 * returns the progress that covers the screen. The booking controls appear once the last step is
 * open.
 */
import type { RouteProp } from '@react-navigation/native';
import { useRef } from 'react';
import { sharedCheckoutScreens } from '@/booking/routes';
import { CurrencyNote } from '@/booking/ui/steps/BookButton';
import {
	CheckoutFrame,
	type CheckoutFrameHandle,
	useHasTripBeside,
} from '@/booking/ui/steps/CheckoutFrame';
import { usePayer } from '@/booking/ui/usePayer';
import { UserCurrencyContext } from '@/contexts/session';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { useAppNavigation } from '@/navigation/navigation';
import { useNextScreen } from '@/navigation/useNextScreen';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { Colors } from '@/ui/theme/Colors';
import { chargeSummaryOf, currencyOf } from '../model/charges';
import { isLastStepOpen } from '../model/steps';
import type { FlightCheckoutRoutes, FlightsBookRouteParams } from '../routes';
import { BookingControls } from './booking/BookingControls';
import { Progress } from './booking/Progress';
import { useBooking } from './booking/useBooking';
import { CheckoutSteps } from './CheckoutSteps';
import { CheckoutTop } from './CheckoutTop';
import { ChargeSummary } from './charges/ChargeSummary';
import { useCheckout } from './useCheckout';
import { useCheckoutHeader } from './useCheckoutHeader';

const nextScreens = [
	...sharedCheckoutScreens,
	'SeatMap',
	'ChargeSummary',
	'FlightBookConfirmation',
] as const;

/** The checkout of a flight. A change of user removes the data of earlier attempts. */
export function FlightsBook({
	route: { params },
}: {
	route: RouteProp<FlightCheckoutRoutes, 'FlightsBook'>;
}) {
	// The payer is also the `key` of `FlightCheckout`. When it changes, React mounts a new
	// instance, so state and refs held by the hooks in there start afresh instead of passing to
	// the next payer.
	const payer = usePayer();
	useNextScreen(nextScreens);
	// Payer 0 keeps the `cachedParams` it came with. For another payer they are blanked in a copy,
	// which leaves the route's own params as they were.
	const details = payer === 0 ? params.details : { ...params.details, cachedParams: undefined };
	return <FlightCheckout key={payer} {...params} details={details} />;
}

function FlightCheckout(sale: FlightsBookRouteParams) {
	const navigation = useAppNavigation();
	const { checkout, state, user } = useCheckout(sale);
	const frame = useRef<CheckoutFrameHandle>(null);
	// The frame is looked up when the callback runs, not when it is created, because the ref is
	// still null during the first render.
	const { progress, book, verify } = useBooking(checkout, () => frame.current?.showOpenStep());
	const signIn = () => {
		AnalyticsHelper.addTapButtonEvent('signin', 'FlightsBook');
		navigation.navigate('InnerModal', { screen: 'Auth' });
	};
	// The comparison with undefined matters: a booking that has just started has an empty list of
	// traces, and that counts as running too.
	useCheckoutHeader(progress !== undefined, signIn);

	// One value decides two things: with the trip beside the steps, both the trip banner at the
	// top and the second currency note under the book button are dropped.
	const hasTwoColumns = useHasTripBeside();
	const currency = currencyOf(state);
	const shared = { checkout, state, user, onSignIn: signIn };
	return (
		<UserCurrencyContext value={{ currency_code: currency, currency_rate: 1 }}>
			<CheckoutFrame
				cover={progress && <Progress onVerify={verify} traces={progress} />}
				ref={frame}
				trip={
					<>
						<ChargeSummary {...chargeSummaryOf(state, sale)} />
						<CurrencyNote currency={currency} />
					</>
				}
			>
				<CheckoutTop {...shared} hasTripBeside={hasTwoColumns} />
				<CheckoutSteps {...shared} />
				{isLastStepOpen(state) && (
					<>
						<BookingControls checkout={checkout} onBook={book} state={state} />
						{!hasTwoColumns && <CurrencyNote currency={currency} />}
					</>
				)}
			</CheckoutFrame>
			{state.isReloadingPrice && (
				<LoadingScreen spinnerColor={Colors.white} style={{ backgroundColor: Colors.black60 }} />
			)}
		</UserCurrencyContext>
	);
}
