/*
 * Puts what the route says about the trip together with the amounts in `state`, and shows the
 * result above the checkout steps. The two money banners exclude each other: savings above zero
 * bring up the savings banner, otherwise the credits banner appears and takes over the sign-in
 * action. The trip banner is left out where the trip already stands beside the steps.
 */
import { FlightsBookingDetailsBanner } from '@/booking/ui/steps/BookingDetailsBanner';
import { useUserAuth } from '@/contexts/session';
import type { UserPreferences } from '@/core/user/UserPreferences';
import { CreditsBanner } from '@/ui/checkout/CreditsBanner';
import { SavingsBanner } from '@/ui/checkout/SavingsBanner';
import type { Checkout } from '../data/Checkout';
import type { CheckoutState } from '../model/CheckoutState';
import { currencyOf, totalOf } from '../model/charges';
import { availableSections } from '../model/steps';
import { useShowCharges } from './charges/useShowCharges';
import { DepartureNote } from './notes/DepartureNote';
import { Notes } from './notes/Notes';

interface Props {
	checkout: Checkout;
	state: CheckoutState;
	user?: UserPreferences | null;
	hasTripBeside: boolean;
	onSignIn: () => void;
}

/** The notes above the first step. */
export function CheckoutTop({ checkout, state, user, hasTripBeside, onSignIn }: Props) {
	const showCharges = useShowCharges();
	const isSignedIn = useUserAuth().isLoggedIn;
	const { trip, tripReturn, srcCode, dstCode } = checkout.route;
	// `extra` may be absent, in which case the credits banner gets an empty destination. `misc` is
	// read without a check and has to be there.
	const { extra, misc } = state.details;
	const { savings, credits, isHiddenCity, airline } = misc;
	// Both banners share these amounts. The rate of 1 leaves them unconverted, so `total` must
	// already be in the currency that `currencyOf` names.
	const money = {
		credits,
		total: totalOf(state),
		currencyCode: currencyOf(state),
		currencyRate: 1,
	};
	return (
		<>
			{!hasTripBeside && (
				<FlightsBookingDetailsBanner
					dstCode={dstCode}
					fromDate={trip.getDepartureDate()}
					onPress={() => showCharges(checkout.charges)}
					srcCode={srcCode}
					toDate={tripReturn?.getDepartureDate()}
				/>
			)}
			<DepartureNote departureDate={trip.getDepartureDate()} />
			{savings > 0 ? (
				<SavingsBanner {...money} isHiddenCity={isHiddenCity} savings={savings} />
			) : (
				<CreditsBanner
					{...money}
					destination={extra?.actualToCity ?? ''}
					isSignedIn={isSignedIn}
					onSignIn={onSignIn}
					user={user}
				/>
			)}
			<Notes airline={airline} steps={availableSections(state).length} />
		</>
	);
}
