import type { RouteProp } from '@react-navigation/native';
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { UserCurrencyContext } from '@/contexts/session';
import { Router } from '@/core/backend/Router';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { useCloseOnSignOut } from '@/navigation/useCloseOnSignOut';
import { showNotice } from '@/ui/notices/showNotice';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { afterPopup } from '@/ui/popups/afterPopup';
import { useFailureMessage } from '@/ui/popups/useFailureMessage';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { cancelCar, carReviewQuery } from '../../data/booking/requests';
import type { CarBookRoutes } from '../../routes';
import { BookedCar } from './confirmation/BookedCar';

const { alerts, cars, flights } = LocalizedStrings;

/** A booked car with its current status. */
export function CarsBookConfirmation({
	route: { params },
}: {
	route: RouteProp<CarBookRoutes, 'CarsBookConfirmation'>;
}) {
	const close = useCloseScreen();
	const cache = useQueryClient();
	useCloseOnSignOut();
	// Keep showing the booking if a refresh fails.
	const { data: review, error } = useQuery(carReviewQuery(params));
	const number = `${cars.booking.confirmation.tripNumber}${params.reference}`;
	const cancellation = useMutation({
		mutationFn: () => cancelCar(cache, params),
		onSuccess: () => showNotice(cars.booking.cancelled),
		onError(failure) {
			const text = Router.printableErrorMessage(failure, cars.booking.errorBookUnexpected);
			// Travellers who have left this screen must also learn that the car may still be booked.
			afterPopup(() => AlertHelper.showInfo(alerts.error, `${text}\n\n${number}`));
		},
	});

	const explain = () => {
		// Right after booking, "try again" would sound like booking once more.
		const { checkEmail } = flights.booking.errors;
		return `${params.isNew ? checkEmail : Router.printableErrorMessage(error)}\n\n${number}`;
	};
	useFailureMessage(error !== null && !review, explain, close);

	const askToCancel = () =>
		AlertHelper.showOkDestructiveCancel(
			flights.confirmation.cancellationTitle,
			cars.booking.confirmation.cancel,
			{
				okButtonTitle: alerts.yes,
				okAction: () => cancellation.mutate(),
				cancelButtonTitle: alerts.no,
			},
		);
	if (!review || cancellation.isPending) return <LoadingScreen />;
	return (
		// Bookings are charged in US dollars, regardless of the user's currency.
		<UserCurrencyContext value={{ currency_code: 'USD', currency_rate: 1 }}>
			<BookedCar onCancel={askToCancel} reference={params.reference} review={review} />
		</UserCurrencyContext>
	);
}
