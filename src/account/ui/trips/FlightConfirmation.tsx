/*
 * Loads a booking by email and locator, and carries out what its body asks for: cancelling,
 * sending the confirmation again or opening the web page. The booking lives in the query cache,
 * not in local state. After a cancellation or a visit to the web page, the query is invalidated,
 * and the fresh reply updates the body and the title.
 */
import type { RouteProp } from '@react-navigation/native';
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import { Router } from '@/core/backend/Router';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { LiveParam } from '@/navigation/LiveParam';
import { useAppNavigation } from '@/navigation/navigation';
import { useCloseOnSignOut } from '@/navigation/useCloseOnSignOut';
import { Images } from '@/ui/images/Images';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { afterPopup, useShowOutcome } from '@/ui/popups/afterPopup';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { NoResultsScreen } from '@/ui/screen/NoResultsScreen';
import { StyleHelper } from '@/ui/theme/Style';
import {
	cancelFlight,
	flightConfirmationQuery,
	resendConfirmation,
} from '../../data/trips/flightConfirmation';
import type { EmailAnswer, TripsTabRoutes } from '../../routes';
import { FlightsConfirmationBody } from './FlightsConfirmationBody';
import { openBookingPage } from './useShowBooking';

const { errors, flights } = LocalizedStrings;
const texts = flights.confirmation;

/** One of the user's booked flights. */
export function FlightConfirmation({
	route: { params },
}: {
	route: RouteProp<TripsTabRoutes, 'FlightConfirmation'>;
}) {
	const { email, locator, locatorUrl, headerTitle } = params;
	// Identifies the booking both for the query and for the cancellation, so the two can't drift
	// apart.
	const flight = { email, identifier: locator };
	const navigation = useAppNavigation();
	const showOutcome = useShowOutcome();
	const query = flightConfirmationQuery(flight);
	const { data: confirmation, error, isPending, refetch } = useQuery(query);
	const queries = useQueryClient();
	// Doesn't wait for the reply: the booking stays in view.
	const reload = () => {
		// The promise is deliberately not returned. `onSettled` would wait for it, and
		// `cancellation.isPending` would keep the loading screen up until the booking had been
		// fetched again.
		queries.invalidateQueries(query);
	};
	// Also after a failure: the airline may have cancelled and only the reply got lost.
	const cancellation = useMutation({ mutationFn: cancelFlight, onSettled: reload });
	const sending = useMutation({
		mutationFn: async ({ email: to, captchaToken: captcha }: EmailAnswer) =>
			confirmation && resendConfirmation(confirmation, { to, captcha }),
	});
	useCloseOnSignOut();

	// The title from the route's parameters serves until the booking has loaded. Without either,
	// the title is empty.
	const destination = confirmation?.destination ?? headerTitle;
	const title = destination ? texts.title(destination) : '';
	useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

	const cancel = async () => {
		// Both branches end in a text, so a refusal doesn't throw here and there is an answer to
		// show either way. An empty message from a successful request is replaced by
		// `cancelSubmitted`. The promise of `mutateAsync` also settles after the screen has
		// unmounted, unlike callbacks given to `mutate`.
		const answer = await cancellation.mutateAsync(flight).then(
			(message) => message || texts.cancelSubmitted,
			(reason) => Router.printableErrorMessage(reason),
		);
		// Travellers who have left this screen must also learn whether the airline was asked.
		afterPopup(() => AlertHelper.showInfo(title, answer));
	};
	// The popup is closed before the request starts. The callbacks given to `mutate` don't run
	// once this screen has unmounted, so the outcome is told just to those who stay.
	const send = (answer: EmailAnswer) => {
		const tell = (message: string) => showOutcome(() => AlertHelper.showInfo('', message));
		answer.close();
		sending.mutate(answer, {
			onSuccess: () => tell(texts.resendSuccess),
			onError: () => tell(errors.somethingWentWrong),
		});
	};
	const askWhereToSend = () =>
		navigation.navigate('InnerModal', {
			screen: 'EmailInputPopup',
			params: { initialEmail: email, onConfirm: new LiveParam(send) },
		});

	// The error screen needs both an error and no booking. If a later reload fails, the booking
	// that was loaded before stays in view.
	return (
		<View style={StyleHelper.flex1}>
			{confirmation && (
				<FlightsConfirmationBody
					confirmation={confirmation}
					onCancel={cancel}
					onOpenPage={
						// The flight can be changed or cancelled there, too.
						locatorUrl ? () => openBookingPage(locatorUrl).then(reload) : undefined
					}
					onResend={askWhereToSend}
				/>
			)}
			{error && !confirmation && (
				<NoResultsScreen
					buttonAction={refetch}
					buttonTitle={texts.retry}
					fetchError={error}
					image={Images.shared.noResults}
					message={errors.somethingWentWrong}
					showButton
				/>
			)}
			{(isPending || cancellation.isPending || sending.isPending) && <LoadingScreen />}
		</View>
	);
}
