import type { RouteProp } from '@react-navigation/native';
import { CheckoutFrame, hasTripBeside } from '@/booking/ui/steps/CheckoutFrame';
import { UserCurrencyContext } from '@/contexts/session';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { useAppNavigation } from '@/navigation/navigation';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { Colors } from '@/ui/theme/Colors';
import { chargeSummaryOf, currencyOf } from '../model/charges';
import { isLastStepOpen } from '../model/steps';
import type { FlightCheckoutRoutes } from '../routes';
import { BookingControls, CurrencyNote } from './booking/BookingControls';
import { Progress } from './booking/Progress';
import { useBooking } from './booking/useBooking';
import { CheckoutSteps } from './CheckoutSteps';
import { CheckoutTop } from './CheckoutTop';
import { ChargeSummary } from './charges/ChargeSummary';
import { useCheckout } from './useCheckout';
import { useCheckoutHeader } from './useCheckoutHeader';

/** The checkout of one flight booking, from the fare class to the book button. */
export function FlightsBook({ route }: { route: RouteProp<FlightCheckoutRoutes, 'FlightsBook'> }) {
	const navigation = useAppNavigation();
	const { checkout, state, user } = useCheckout(route.params);
	const { progress, book } = useBooking(checkout);
	const signIn = () => {
		AnalyticsHelper.addTapButtonEvent('signin', 'FlightsBook');
		navigation.navigate('InnerModal', { screen: 'Auth' });
	};
	useCheckoutHeader(progress !== undefined, signIn);

	const hasTwoColumns = hasTripBeside();
	const currency = currencyOf(state);
	const shared = { checkout, state, user, onSignIn: signIn };
	return (
		<UserCurrencyContext value={{ currency_code: currency, currency_rate: 1 }}>
			<CheckoutFrame
				cover={progress && <Progress traces={progress} />}
				trip={
					<>
						<ChargeSummary {...chargeSummaryOf(state, route.params)} />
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
