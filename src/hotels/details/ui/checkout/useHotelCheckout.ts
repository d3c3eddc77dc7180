import { useEffect, useState } from 'react';
import { welcomePayer } from '@/booking/model/payment';
import { useAnnouncedValue } from '@/contexts/session';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Config } from '@/core/config/Config';
import { EVENTS_AUTH_DID_CHANGE } from '@/core/constants/topics';
import { User } from '@/core/user/User';
import { useAppNavigation } from '@/navigation/navigation';
import {
	type HotelCheckoutState,
	isDeal,
	moneyOf,
	type RoomOnSale,
	startHotelCheckout,
} from '../../model/checkout/HotelCheckoutState';

/** The state that the parts of the checkout screen share. */
export type HotelCheckout = ReturnType<typeof useHotelCheckout>;

/** The state of the checkout form. Data of the account is filled in, also after a later sign-in. */
export function useHotelCheckout(room: RoomOnSale, listItemId: string) {
	const { book, details } = room;
	const navigation = useAppNavigation();
	const user = useAnnouncedValue(EVENTS_AUTH_DID_CHANGE, User.getPreferences);
	const [state, setState] = useState(() => startHotelCheckout(user));
	// Read only once, so that a card form doesn't disappear while the traveller is typing.
	const [hasCardForm] = useState(() => Config.getBooleanValue('isHotelBookIntentEnabled'));

	useEffect(() => {
		if (user) setState((now) => ({ ...now, payment: welcomePayer(now.payment, user) }));
	}, [user]);
	useEffect(() => {
		const { charges } = moneyOf(book);
		AnalyticsHelper.addHotelsBeginCheckoutEvent(charges, { ...book, hotel: details }, listItemId);
	}, [book, details, listItemId]);

	return {
		room,
		state,
		user,
		change: (changes: Partial<HotelCheckoutState>) => setState((now) => ({ ...now, ...changes })),
		/** The payment service asks for the card in its own sheet. */
		paysInSheet: isDeal(book) && !hasCardForm,
		signIn() {
			AnalyticsHelper.addTapButtonEvent('signin', 'HotelsBook');
			navigation.navigate('InnerModal', { screen: 'Auth' });
		},
	};
}
