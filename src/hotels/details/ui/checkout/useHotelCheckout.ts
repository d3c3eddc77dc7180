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

/** What the parts of the checkout's screen share. */
export type HotelCheckout = ReturnType<typeof useHotelCheckout>;

/** What the traveller has chosen and typed; an account fills in what it knows, also one that signs in later. */
export function useHotelCheckout(room: RoomOnSale, listItemId: string) {
	const { book, details } = room;
	const navigation = useAppNavigation();
	const user = useAnnouncedValue(EVENTS_AUTH_DID_CHANGE, User.getPreferences);
	const [state, setState] = useState(() => startHotelCheckout(user));
	// A card that is being typed doesn't lose its form.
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
		/** The payment service asks for the card in a sheet of its own. */
		paysInSheet: isDeal(book) && !hasCardForm,
		signIn() {
			AnalyticsHelper.addTapButtonEvent('signin', 'HotelsBook');
			navigation.navigate('InnerModal', { screen: 'Auth' });
		},
	};
}
