/*
 * Turns a tap on the book button into one booking request and one described outcome. The returned
 * function hands `start` a job that posts the booking's state and sorts the answer into booked,
 * failed or unknown. The job doesn't navigate or alert by itself: it returns a `show` callback,
 * and whoever receives the outcome runs it.
 */
import { useQueryClient } from '@tanstack/react-query';
import { UnansweredBooking } from '@/booking/model/bookingAnswer';
import { isCardRefused } from '@/booking/model/isCardRefused';
import { unknownOutcome, type useSoleBooking } from '@/booking/ui/useSoleBooking';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import type { CarBooking } from '../../data/booking/CarBooking';
import { bookCar } from '../../data/booking/requests';
import { bookPostInfoOf } from '../../model/booking/CarBookState';
import type { CarsBookParams } from '../../routes';

/** Books the car, then opens the confirmation or shows an error. */
export function useBookCar(
	booking: CarBooking,
	{ contract_token: contractToken, listItemId: listId, index, subtitle }: CarsBookParams,
	start: ReturnType<typeof useSoleBooking>['start'],
	showOpenStep: () => void,
) {
	const cache = useQueryClient();
	const navigation = useAppNavigation();
	return () =>
		start(async () => {
			AnalyticsHelper.addTapButtonEvent('book', 'CarsBook');
			// Read inside the job and not during render, so the request is built from the state
			// that the booking has when the job runs.
			const { state } = booking;
			const bookInfo = state.bookInfo ?? {};
			try {
				const { email, reference } = await bookCar(cache, bookPostInfoOf(state));
				AnalyticsHelper.addCarsPurchaseEvent(
					bookInfo,
					{ contractToken, listId, index },
					String(reference),
				);
				// Going back must not lead to the finished checkout, which still contains the card.
				const confirmation = { email, reference, subtitle, isNew: true };
				return {
					type: 'booked',
					show: () => navigation.replace('CarsBookConfirmation', confirmation),
				};
			} catch (error) {
				AnalyticsHelper.handleError('RequestType.CAR_BOOK_POST', error);
				// Must come before the code below, which would report a missing answer as a plain
				// failure.
				if (error instanceof UnansweredBooking) return unknownOutcome;
				const { alerts, cars } = LocalizedStrings;
				const text = Router.printableErrorMessage(error, cars.booking.errorBookUnexpected);
				const changeCard = () => {
					booking.openPayment();
					showOpenStep();
				};
				// Only a refused card gets a follow-up, which reopens the payment in the booking
				// and then shows that step. After other errors the alert has just its text.
				const next = isCardRefused(error) ? changeCard : undefined;
				return { type: 'failed', show: () => AlertHelper.showInfo(alerts.error, text, next) };
			}
		});
}
