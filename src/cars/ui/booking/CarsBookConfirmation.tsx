import type { RouteProp } from '@react-navigation/native';
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { UserCurrencyContext } from '@/contexts/session';
import { Router } from '@/core/backend/Router';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { useCloseOnSignOut } from '@/navigation/useCloseOnSignOut';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { useShowOutcome } from '@/ui/popups/afterPopup';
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
	const showOutcome = useShowOutcome();
	const cache = useQueryClient();
	useCloseOnSignOut();
	// Keep showing the booking if a refresh fails.
	const { data: review, error } = useQuery(carReviewQuery(params));
	const cancellation = useMutation({
		mutationFn: () => cancelCar(cache, params),
		onError(failure) {
			const text = Router.printableErrorMessage(failure, cars.booking.errorBookUnexpected);
			showOutcome(() => AlertHelper.showInfo(alerts.error, text));
		},
	});

	const failure = review ? null : error;
	// The booking may have loaded behind the message, when the connection returned.
	const leave = useEffectEvent(() => {
		if (!review) close();
	});
	const giveUp = useEffectEvent((reason: Error) => {
		const number = `${cars.booking.confirmation.tripNumber} ${params.reference}`;
		const text = `${Router.printableErrorMessage(reason)}\n\n${number}`;
		showOutcome(() => AlertHelper.showInfo(alerts.error, text, () => leave()));
	});
	useEffect(() => {
		if (failure) giveUp(failure);
	}, [failure]);

	const askToCancel = () =>
		AlertHelper.showOkDestructiveCancel(
			flights.confirmation.cancellationTitle,
			cars.booking.confirmation.cancel,
			{ okAction: () => cancellation.mutate() },
		);
	if (!review || cancellation.isPending) return <LoadingScreen />;
	return (
		// Bookings are charged in US dollars, regardless of the user's currency.
		<UserCurrencyContext value={{ currency_code: 'USD', currency_rate: 1 }}>
			<BookedCar onCancel={askToCancel} reference={params.reference} review={review} />
		</UserCurrencyContext>
	);
}
