/*
 * Renders the guest step and the payment step of the hotel checkout on top of the state that
 * useHotelCheckout holds. Step asks stepOf how its section stands and calls its child function
 * with a flag that switches the form to its summary. Edits in Guests and Payment don't stay here:
 * they go through `change`, which merges them into the shared state, and the next render hands the
 * result back down. The promo code, the price and the choice of credit therefore stay in step with
 * the rest of the screen.
 */
import type { ReactNode } from 'react';
import { useAddressSearch } from '@/booking/ui/address/useAddressSearch';
import { PaymentInformation } from '@/booking/ui/payment/PaymentInformation';
import { CollapseSection } from '@/booking/ui/steps/CollapseSection';
import { FrequentFlyerProvider } from '@/booking/ui/travelers/FrequentFlyerProvider';
import { TravelerInformation } from '@/booking/ui/travelers/TravelerInformation';
import { useUserAuth } from '@/contexts/session';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { publicEmail } from '@/core/user/UserPreferences';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import {
	type HotelCheckoutStep,
	hotelCheckoutSteps,
	isDeal,
	moneyOf,
	stepOf,
} from '../../model/checkout/HotelCheckoutState';
import { PromoCodeForm } from './PromoCodeForm';
import type { HotelCheckout } from './useHotelCheckout';

interface Props {
	checkout: HotelCheckout;
}

interface PaymentProps extends Props {
	/**
	 * The room may be booked already. Another attempt sends the same payment, so promo code and travel
	 * credit stay as they are.
	 */
	isPriceFixed: boolean;
}

const { flights, hotel } = LocalizedStrings;

/**
 * `isPriceFixed` goes to the payment step alone, so the guest form isn't locked by it.
 */
export const HotelCheckoutSteps = ({ checkout, isPriceFixed }: PaymentProps) => (
	<>
		<Step checkout={checkout} step="traveler_information" title={hotel.booking.travelers.title}>
			{(isSummary) => <Guests checkout={checkout} isSummary={isSummary} />}
		</Step>
		<Step
			checkout={checkout}
			step="payment_information"
			title={flights.booking.paymentInformation.title}
		>
			{(isSummary) => (
				<Payment checkout={checkout} isPriceFixed={isPriceFixed} isSummary={isSummary} />
			)}
		</Step>
	</>
);

interface StepProps extends Props {
	step: HotelCheckoutStep;
	title: string;
	/**
	 * A function, because only Step knows whether the section is shown as a summary.
	 */
	children: (isSummary: boolean) => ReactNode;
}

function Step({ checkout: { state, change }, step, title, children }: StepProps) {
	// Derived from the shared state on each render. Step keeps no open flag of its own that could
	// disagree with `openStep`.
	const shown = stepOf(step, state);
	// Turns a position into a step's name. The order of `hotelCheckoutSteps` decides what follows,
	// and an index past its end would set `openStep` to undefined.
	const open = (index: number) => change({ openStep: hotelCheckoutSteps[index] });
	return (
		<CollapseSection
			{...shown}
			onChange={open}
			onContinue={() => {
				// Reports the step that is being left, not the one that opens next.
				AnalyticsHelper.addTapButtonEvent('continue', 'HotelsBook', { value: step });
				open(shown.index + 1);
			}}
			title={title}
		>
			{children(shown.displayState === 'summary')}
		</CollapseSection>
	);
}

interface FormProps extends Props {
	isSummary: boolean;
}

/**
 * Everyone counts as an adult here, so `numberOfGuests` is the only count to keep. Without an
 * account, the phone field starts as an empty text.
 */
function Guests({ checkout: { room, state, user, change }, isSummary }: FormProps) {
	const { numberOfGuests } = state;
	// A missing limit counts as 1, so one guest can't add another. With a limit of 3, two guests
	// may add one (2 < 3), but three may not.
	const mayBeMore = numberOfGuests < (room.book.room_info.occupancy_limit ?? 1);
	return (
		<FrequentFlyerProvider>
			<TravelerInformation
				currentUserData={user ?? undefined}
				initialEmail={publicEmail(user)}
				initialPhone={String(user?.phone ?? '')}
				isHotels
				numAdults={numberOfGuests}
				numChildren={0}
				numInfantsLap={0}
				numInfantsSeat={0}
				onAddMore={mayBeMore ? () => change({ numberOfGuests: numberOfGuests + 1 }) : undefined}
				onChangeData={(travelers) => change({ travelers })}
				onRemove={() => change({ numberOfGuests: numberOfGuests - 1 })}
				showSummary={isSummary}
			/>
		</FrequentFlyerProvider>
	);
}

function Payment({ checkout, isPriceFixed, isSummary }: FormProps & PaymentProps) {
	const openAddressSearch = useAddressSearch('HotelsBook');
	// Followed live: if the price is fixed and credit is chosen, a sign-out turns `isMethodFixed`
	// from true to false.
	const isSignedIn = useUserAuth().isLoggedIn;
	const { room, state, change, paysInSheet, signIn } = checkout;
	const { tiny, book } = room;
	const { promo, affiliateMode } = state;
	// `isValid` is taken out so that the spread below doesn't pass it to PaymentInformation as a
	// prop.
	const { isValid, ...payment } = state.payment;
	return (
		<>
			<PaymentInformation
				{...payment}
				affiliateEnabled={isDeal(book)}
				affiliateMode={affiliateMode}
				bookingType="hotels"
				ccInputType={paysInSheet ? 'none' : 'custom'}
				disclaimerText={hotel.booking.paymentInformation.ccDisclaimer}
				// Credit can't pay once the session has ended: then a card may.
				isMethodFixed={isPriceFixed && (isSignedIn || !affiliateMode)}
				isSignedIn={isSignedIn}
				onAddressAutocomplete={openAddressSearch}
				onSignIn={signIn}
				onToggleAffiliateMode={(isOn) => {
					AnalyticsHelper.addTapButtonEvent('toggle_affiliate', 'HotelsBook', {
						value: String(isOn),
					});
					change({ affiliateMode: isOn });
				}}
				onUpdatePaymentInformation={(report) => change({ payment: report })}
				price={moneyOf(book, promo).price}
				showSummary={isSummary}
			/>
			{book.promo_level != null && (
				<PromoCodeForm
					appliedCode={promo?.code}
					isResting={state.openPromo === 'checking' || isPriceFixed}
					onOpenPromo={(openPromo) => change({ openPromo })}
					onPromoCodeApply={(applied) => change({ promo: applied })}
					onPromoCodeRemove={() => change({ promo: undefined })}
					showSummary={isSummary}
					tiny={tiny}
				/>
			)}
		</>
	);
}
