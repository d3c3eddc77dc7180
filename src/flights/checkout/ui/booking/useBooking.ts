/*
 * Turns a tap on the book button into a booking and its ending into what the traveller sees next.
 * `book` checks the answers and hands `send` to `useSoleBooking`, which runs it and gets back an
 * outcome with a `show` function. That leads to `useEnding`, which goes to the confirmation, shows
 * a message or offers to book despite a warning. After a failure `useNextStep` carries on once the
 * message is closed. The order taken at the tap travels along the whole path, so the confirmation
 * and the purchase report match what was booked.
 */
import { useEffect, useRef, useState } from 'react';
import { useStripeWrapper } from '@/booking/data/useStripeWrapper';
import { type BookingOutcome, useSoleBooking } from '@/booking/ui/useSoleBooking';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Config } from '@/core/config/Config';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation, useCloseScreen } from '@/navigation/navigation';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { useShowOutcome } from '@/ui/popups/afterPopup';
import { bookFlight } from '../../data/bookFlight';
import type { Checkout } from '../../data/Checkout';
import type { BookingEnding, BookingStatusTrace, FailedBooking } from '../../model/bookingEnding';
import type { CheckoutState } from '../../model/CheckoutState';
import { sampleReservation } from '../../model/FlightReservation';
import { lacksAnswers } from '../../model/steps';
import { useVerificationPage } from './useVerificationPage';

/**
 * Reduces the endings to what `useSoleBooking` distinguishes. A pending ticket counts as booked,
 * and a warning as failed because nothing is booked until the traveller agrees.
 */
const outcomes = {
	complete: 'booked',
	pending: 'booked',
	warning: 'failed',
	failed: 'failed',
	unknown: 'unknown',
} as const;

/**
 * Books the state of the checkout. `progress` is set while a booking runs. `showOpenStep` scrolls
 * to the payment step after the card was refused.
 */
export function useBooking(checkout: Checkout, showOpenStep: () => void) {
	const [traces, setTraces] = useState<readonly BookingStatusTrace[]>([]);
	// The controller of the latest attempt. It is a ref, so the cleanup on unmount finds the
	// current one and not that of the first render.
	const running = useRef<AbortController>(undefined);
	const { handlePaymentIntentResponse } = useStripeWrapper();
	const page = useVerificationPage();
	const { isBooking, start, goOn } = useSoleBooking('flights');
	const finish = useEnding(checkout, showOpenStep);

	useEffect(() => () => running.current?.abort(), []);

	/** `order` is what the traveller has agreed to. Later changes to the checkout don't affect it. */
	const send = async (order: CheckoutState, skipWarning = false) => {
		const outcomeOf = (ending: BookingEnding): BookingOutcome => ({
			type: outcomes[ending.type],
			// After a warning the same order is sent again with `skipWarning` set, through `goOn`
			// and not through `book`, which would pick up the checkout's newer state.
			show: () => finish(ending, order, () => goOn(() => send(order, true))),
		});
		// With this switch on, the booking ends at once with a sample reservation and `bookFlight`
		// isn't called.
		if (Config.getBooleanValue('isSkipBwtCheckoutToConfirmationEnabled')) {
			return outcomeOf({ type: 'complete', reservation: sampleReservation });
		}
		running.current = new AbortController();
		// Clears the lines of an earlier attempt, which would otherwise show until the first step
		// arrives.
		setTraces([]);
		const ending = await bookFlight({
			tiny: checkout.route.tiny,
			order,
			skipWarning,
			confirmPayment: handlePaymentIntentResponse,
			onStep({ progress, opens, closesPage }) {
				setTraces(progress.traces);
				// Closing comes before opening. If one step asks for both, the reverse order would
				// forget the page just opened.
				if (closesPage) page.close();
				if (opens) page.open(opens);
			},
			signal: running.current.signal,
		});
		// `bookFlight` may end without a result. There is no outcome to show then.
		return ending && outcomeOf(ending);
	};

	const book = () => {
		const { state } = checkout;
		if (lacksAnswers(state)) {
			showMissingAnswers();
			return;
		}
		AnalyticsHelper.addTapButtonEvent('book', 'FlightsBook');
		start(() => send(state));
	};
	// An empty list is truthy, so the progress cover appears before the first trace has come in.
	return { progress: isBooking ? traces : undefined, book, verify: page.openAgain };
}

export function showMissingAnswers() {
	const { alerts, flights } = LocalizedStrings;
	AlertHelper.showInfo(alerts.warningTitle, flights.booking.errors.addonsNotFilled);
}

/** Shows the result of a booking and continues from there. */
function useEnding(checkout: Checkout, showOpenStep: () => void) {
	const navigation = useAppNavigation();
	const follow = useNextStep(checkout, showOpenStep);

	return (ending: BookingEnding, order: CheckoutState, bookAllTheSame: () => void) => {
		if ('reason' in ending) {
			AnalyticsHelper.addEvent('poll_msg', 'FlightsBook', { value: ending.reason });
		}
		switch (ending.type) {
			case 'unknown':
				AlertHelper.showInfo('', ending.text);
				break;
			case 'failed':
				if (ending.price) checkout.reportPrice(ending.price);
				AlertHelper.showInfo(ending.title ?? '', ending.text, () => follow(ending.next));
				break;
			case 'warning':
				AlertHelper.showOkCancel(LocalizedStrings.alerts.warningTitle, ending.text, {
					showHTML: true,
					okAction() {
						AnalyticsHelper.addTapButtonEvent('ignore_warn_n_book', 'FlightsBook');
						bookAllTheSame();
					},
				});
				break;
			// Complete and pending bookings both end here. `type` goes along, so the confirmation
			// can tell them apart.
			default: {
				const { type, reservation } = ending;
				const { onHalfBooked, showBookOtherFlightReminder } = checkout.route;
				checkout.reportPurchase(order, reservation.record_locator);
				onHalfBooked?.value();
				// The refund is turned into a number, and a missing one becomes 0.
				const refund = Number(order.details.misc.airline.refund ?? 0);
				// Going back must not lead to the finished checkout.
				navigation.replace('FlightBookConfirmation', {
					type,
					charges: checkout.chargesOf(order),
					reservation: { ...reservation, refund },
					showBookOtherFlightReminder,
				});
			}
		}
	};
}

/** Continues after the traveller has closed the message about a failed booking. */
function useNextStep(checkout: Checkout, showOpenStep: () => void) {
	const close = useCloseScreen();
	const showOutcome = useShowOutcome();
	return async (next: FailedBooking['next']) => {
		switch (next) {
			case 'leave':
				return close();
			case 'renewQuote':
				return checkout.renewQuote();
			case 'changeCard':
				checkout.openPayment();
				return showOpenStep();
			case 'refreshPrice':
				try {
					// Without `await` a rejection would escape the `catch`. Closing the error
					// message also closes the checkout, which has no fresh price to go on with.
					await checkout.refreshPrice();
				} catch {
					const { alerts, flights } = LocalizedStrings;
					showOutcome(() =>
						AlertHelper.showInfo(alerts.error, flights.booking.genericError, close),
					);
				}
		}
	};
}
