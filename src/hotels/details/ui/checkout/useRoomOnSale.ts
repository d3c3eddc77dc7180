import { useEffect, useEffectEvent, useState } from 'react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { useShowOutcome } from '@/ui/popups/afterPopup';
import { openCheckout } from '../../data/checkout/openCheckout';
import type { RoomOnSale } from '../../model/checkout/HotelCheckoutState';
import type { HotelsBookRouteParams } from '../../model/HotelBook';

/** Loads the room for the checkout. Undefined until everything is loaded. */
export function useRoomOnSale(params: HotelsBookRouteParams): RoomOnSale | undefined {
	const [room, setRoom] = useState<RoomOnSale>();
	const close = useCloseScreen();
	const showOutcome = useShowOutcome();
	const didFail = useEffectEvent((error: unknown) => {
		AnalyticsHelper.handleError('HotelBookCtx', error);
		const { alerts, hotel } = LocalizedStrings;
		showOutcome(() =>
			AlertHelper.showInfo(alerts.error, hotel.booking.errorBookUnavailable, close),
		);
	});
	useEffect(() => {
		const closing = new AbortController();
		const unlessClosed =
			<Answer>(take: (answer: Answer) => void) =>
			(answer: Answer) => {
				if (!closing.signal.aborted) take(answer);
			};
		openCheckout(params, closing.signal).then(unlessClosed(setRoom), unlessClosed(didFail));
		return () => closing.abort();
	}, [params]);
	return room;
}
