/*
 * Renders the five steps of the checkout and connects them to the Checkout object. Data flows down
 * from state into each step, and every change goes back up as a call on checkout; nothing is
 * stored here. The local Step wrapper asks stepOf how a section should be displayed and tells its
 * content whether to show a summary. Steps that don't apply are rendered as well and are hidden by
 * their display state, not left out.
 */
import type { ReactNode } from 'react';
import { flightDaysOf } from '@/booking/model/travelerAge';
import { useAddressSearch } from '@/booking/ui/address/useAddressSearch';
import { PaymentInformation } from '@/booking/ui/payment/PaymentInformation';
import { CollapseSection, TripProtectionHeader } from '@/booking/ui/steps/CollapseSection';
import { FrequentFlyerProvider } from '@/booking/ui/travelers/FrequentFlyerProvider';
import { TravelerInformation } from '@/booking/ui/travelers/TravelerInformation';
import { useUserAuth } from '@/contexts/session';
import { FareClassDefaultForBooking } from '@/core/passengers/FareClass';
import { publicEmail, type UserPreferences } from '@/core/user/UserPreferences';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { Checkout } from '../data/Checkout';
import {
	type CheckoutState,
	type CollapseSection as Section,
	seatsOf,
	upgradeOf,
} from '../model/CheckoutState';
import { countedPassengers, subtotalOf } from '../model/charges';
import { stepOf } from '../model/steps';
import { FareSelect } from './fares/FareSelect';
import { TripProtection } from './protection/TripProtection';
import { SeatSelection } from './seats/SeatSelection';

interface Props {
	checkout: Checkout;
	state: CheckoutState;
	/**
	 * Can be missing or null, so the email, phone and cached user data below all have to cope
	 * without it.
	 */
	user?: UserPreferences | null;
	onSignIn: () => void;
}

const { booking } = LocalizedStrings.flights;

/** The steps of the checkout. Closed and hidden ones stay mounted to keep their state. */
export function CheckoutSteps({ checkout, state, user, onSignIn }: Props) {
	// The name is that of the route which shows this checkout, and has to change along with it.
	const openAddressSearch = useAddressSearch('FlightsBook');
	// Comes from the session and not from user, which may be absent.
	const isSignedIn = useUserAuth().isLoggedIn;
	const { details, travelers, affiliateMode } = state;
	// After this, misc holds only what is left, such as the airline and the frequent-flyer
	// settings. The named values are used by several steps or passed on one by one.
	const { chargeData, credits, isHiddenCity, rewards, ...misc } = details.misc;
	const { trip, tripReturn, tiny } = checkout.route;
	// The rest is spread into PaymentInformation as props, so isValid is taken out to keep it from
	// being passed along.
	const { isValid, ...payment } = state.payment;
	// Shared by all five steps, so each one names only its section, title and content.
	const step = { checkout, state };
	// Infants on a lap are left out of the seat step because they get no seat of their own, and
	// the list is empty until the traveller data is there. That step receives the return trip if
	// there is one: flightRoutes puts the segments of a trip's getDepartTrip() before its own. An
	// upgrade offered with the seats calls chooseFare, exactly as picking a fare in the first step
	// does.
	return (
		<>
			<Step {...step} section="fare_classes" title={booking.fareClasses.title}>
				{(isSummary) => (
					<FareSelect
						fareClass={state.fareClass}
						fares={details.fares}
						hasPriceProtection={state.hasPriceProtection}
						onSelect={(fareClass) => checkout.chooseFare(fareClass)}
						onTogglePriceProtection={() => checkout.togglePriceProtection()}
						showSummary={isSummary}
					/>
				)}
			</Step>
			<FrequentFlyerProvider
				frequentFlyerCodesToShow={misc.ffCodesToShow}
				// A frequent-flyer number would tell the airline who skips the last flight.
				isFrequentFlyerEnabled={misc.ffEnabled && !isHiddenCity}
				isKnownTravelerNumberEnabled={misc.ktnEnabled}
			>
				<Step {...step} section="traveler_information" title={booking.travelers.title}>
					{(isSummary) => (
						<TravelerInformation
							cached={details.cachedParams?.traveler_information}
							currentUserData={user ?? undefined}
							flightDays={flightDaysOf(trip, tripReturn)}
							initialEmail={publicEmail(user)}
							initialPhone={String(user?.phone ?? '')}
							numAdults={chargeData.numAdults}
							numChildren={chargeData.numChildren}
							numInfantsLap={chargeData.numInfantsLap}
							numInfantsSeat={chargeData.numInfantsSeat}
							onChangeData={(data) => checkout.changeTravelers(data)}
							showSummary={isSummary}
						/>
					)}
				</Step>
			</FrequentFlyerProvider>
			<Step {...step} section="seat_selection" title={booking.seatSelection.title}>
				{(isSummary) => (
					<SeatSelection
						fareClass={state.fareClass ?? FareClassDefaultForBooking}
						onChange={(seats) => checkout.changeSeats(seats)}
						onOfferChange={(isOffered) => checkout.offerSeats(isOffered)}
						onUpgrade={(fareClass) => checkout.chooseFare(fareClass)}
						partner={misc.airline.name}
						seats={seatsOf(state)}
						showSummary={isSummary}
						tiny={tiny}
						travelers={travelers?.travellers.filter(({ type }) => type !== 'infant_lap') ?? []}
						trip={tripReturn ?? trip}
						upgrade={upgradeOf(state)}
					/>
				)}
			</Step>
			<Step {...step} section="payment_information" title={booking.paymentInformation.title}>
				{(isSummary) => (
					<PaymentInformation
						{...payment}
						affiliateMode={affiliateMode}
						bookingType="flights"
						cached={details.cachedParams?.payment_information}
						isSignedIn={isSignedIn}
						onAddressAutocomplete={openAddressSearch}
						onSignIn={onSignIn}
						onToggleAffiliateMode={(isOn) => checkout.toggleAffiliateMode(isOn)}
						onUpdatePaymentInformation={(report) => checkout.changePayment(report)}
						price={subtotalOf(state)}
						rewardsEnabled={rewards.enabled}
						rewardsMessage={rewards.message}
						showSavedMethods={checkout.offers.savedMethods}
						showSummary={isSummary}
					/>
				)}
			</Step>
			<Step {...step} section="trip_protection" title={<TripProtectionHeader />}>
				{() => (
					<TripProtection
						credits={credits}
						isHiddenCity={isHiddenCity}
						onAnswerBaggage={(isWanted) => checkout.answerBaggage(isWanted)}
						onAnswerInsurance={(isWanted) => checkout.answerInsurance(isWanted)}
						onPageFailure={() => checkout.giveUpInsurer()}
						passengers={countedPassengers(chargeData)}
						protection={state.protection}
					/>
				)}
			</Step>
		</>
	);
}

/**
 * What a step needs besides its content. Section is the model's type, imported under another name
 * because CollapseSection is also the component.
 */
interface StepProps {
	checkout: Checkout;
	state: CheckoutState;
	section: Section;
	title: ReactNode;
	/**
	 * A function and not plain content, since only Step knows whether the section is shown as a
	 * summary. Trip protection ignores the argument.
	 */
	children: (isSummary: boolean) => ReactNode;
}

/**
 * Adds the display state and the navigation callbacks to one section, so that all steps open and
 * continue the same way.
 */
function Step({ checkout, state, section, title, children }: StepProps) {
	// Computed from the whole state on each render, because one step can depend on another.
	// Positions count only the steps that apply: payment is at index 3 with fares and seats, but
	// at 2 without seats.
	const step = stepOf(section, state);
	// The content is rendered whatever the display state is. Rendering it only while the step is
	// open would unmount it and lose what was typed.
	return (
		<CollapseSection
			{...step}
			onChange={(index) => checkout.openSection(index)}
			onContinue={() => checkout.continue()}
			title={title}
		>
			{children(step.displayState === 'summary')}
		</CollapseSection>
	);
}
