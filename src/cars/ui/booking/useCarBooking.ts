import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'zustand';
import { useAnnouncedValue } from '@/contexts/session';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { outageText } from '@/core/backend/backendErrors';
import { EVENTS_AUTH_DID_CHANGE } from '@/core/constants/topics';
import { User } from '@/core/user/User';
import { publicEmail } from '@/core/user/UserPreferences';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation, useCloseScreen } from '@/navigation/navigation';
import { useFailureMessage } from '@/ui/popups/useFailureMessage';
import { CarBooking } from '../../data/booking/CarBooking';
import { carBookQuery } from '../../data/booking/requests';
import { asPrepaid } from '../../model/booking/CarBookInfo';
import { getCarLocationAddress } from '../../model/RentalLocation';
import type { CarsBookParams } from '../../routes';

/** The props that the parts of the screen share. */
export type OpenCarBooking = ReturnType<typeof useCarBooking>;

/**
 * Creates the booking of an offer for as long as its screen is open. With `keepsContract` the car
 * may be booked already, and the token of a new contract would allow to book it twice.
 */
export function useCarBooking(params: CarsBookParams, keepsContract: boolean) {
	const user = useAnnouncedValue(EVENTS_AUTH_DID_CHANGE, User.getPreferences);
	const [booking] = useState(() => new CarBooking(user));
	const state = useStore(booking.store);

	useEffect(() => {
		if (user) booking.welcomeUser(user);
		return () => booking.stopAsking();
	}, [booking, user]);
	useContract(booking, params, keepsContract);
	return { booking, state, accountEmail: publicEmail(user) };
}

/**
 * Loads the contract, and again after a sign-in. The old one stays until the new one has loaded.
 */
function useContract(booking: CarBooking, params: CarsBookParams, isKept: boolean) {
	const navigation = useAppNavigation();
	const bookInfo = useStore(booking.store, (state) => state.bookInfo);
	const { data, error } = useQuery(carBookQuery(params));

	useEffect(() => {
		if (!data || (isKept && booking.state.bookInfo)) return;
		booking.takeContract(params.isPrepaid ? asPrepaid(data) : data);
	}, [booking, data, isKept, params.isPrepaid]);

	const begin = useEffectEvent(() => {
		if (!bookInfo) return;
		const { contract_token: contractToken, listItemId: listId, index } = params;
		AnalyticsHelper.addCarsBeginCheckoutEvent(bookInfo, { contractToken, listId, index });
		const subtitle = params.subtitle || getCarLocationAddress(bookInfo.pickup);
		if (subtitle !== params.subtitle) navigation.setParams({ subtitle });
	});
	const hasContract = bookInfo !== undefined;
	useEffect(() => {
		if (hasContract) begin();
	}, [hasContract]);

	// After a lost connection or a failure of the server, `CarsBook` offers to try again.
	const isUnavailable = error !== null && !outageText(error) && !hasContract;
	useFailureMessage(
		isUnavailable,
		() => LocalizedStrings.cars.booking.errorBookUnavailable,
		useCloseScreen(),
	);
}
