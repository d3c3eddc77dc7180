/*
 * Fetches the room for a checkout and gives its caller the room, a held outage and a way to try
 * again. The request runs in an effect keyed on whether a failure is held, so holding one stops
 * the requests and clearing it starts a new one. Errors that have an outage text stay in state for
 * the screen to show; others end in a popup that closes the screen.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useIsOnline } from '@/contexts/useIsOnline';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { outageText } from '@/core/backend/backendErrors';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { useShowOutcome } from '@/ui/popups/afterPopup';
import { openCheckout } from '../../data/checkout/openCheckout';
import type { RoomOnSale } from '../../model/checkout/HotelCheckoutState';
import type { HotelsBookRouteParams } from '../../model/HotelBook';

/**
 * Loads the room for the checkout. If the connection is lost or the server fails, `failure` is
 * set until `retry` is called or the connection returns.
 */
export function useRoomOnSale(params: HotelsBookRouteParams) {
	const [room, setRoom] = useState<RoomOnSale>();
	const [failure, setFailure] = useState<Error>();
	const isOnline = useIsOnline();
	const close = useCloseScreen();
	const showOutcome = useShowOutcome();
	// As an effect event it sees the current `close` and `showOutcome` without being a dependency,
	// so a new identity of either doesn't repeat the request.
	const didFail = useEffectEvent((error: unknown) => {
		AnalyticsHelper.handleError('HotelBookCtx', error);
		if (error instanceof Error && outageText(error)) {
			setFailure(error);
			return;
		}
		const { alerts, hotel } = LocalizedStrings;
		showOutcome(() =>
			AlertHelper.showInfo(alerts.error, hotel.booking.errorBookUnavailable, close),
		);
	});
	const hasFailed = failure !== undefined;
	useEffect(() => {
		// `retry` only clears the failure; the change of `hasFailed` from true to false is what
		// runs this effect again.
		if (hasFailed) return;
		const closing = new AbortController();
		const unlessClosed =
			<Answer>(take: (answer: Answer) => void) =>
			(answer: Answer) => {
				// An answer that arrives after the screen has closed or `params` has changed is
				// dropped, so it can neither overwrite the newer room nor open a popup.
				if (!closing.signal.aborted) take(answer);
			};
		openCheckout(params, closing.signal).then(unlessClosed(setRoom), unlessClosed(didFail));
		return () => closing.abort();
	}, [params, hasFailed]);

	const retry = () => setFailure(undefined);
	useEffect(() => {
		if (isOnline) setFailure(undefined);
	}, [isOnline]);
	return { room, failure, retry };
}
