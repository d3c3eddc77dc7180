/*
 * Ties a `Checkout` object to the life of a screen and returns its state for rendering. On mount
 * it opens the checkout, then either closes the screen with an error or tells of a price rise; on
 * unmount it closes the checkout.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'zustand';
import { useAnnouncedValue } from '@/contexts/session';
import { EVENTS_AUTH_DID_CHANGE } from '@/core/constants/topics';
import { convertPrice } from '@/core/prices/convertPrice';
import { User } from '@/core/user/User';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { keyboard } from '@/platform/screen/keyboard';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { afterPopup, useShowOutcome } from '@/ui/popups/afterPopup';
import { Checkout } from '../data/Checkout';
import { priceRise } from '../model/charges';
import type { FlightsBookRouteParams } from '../routes';

/** Creates the checkout for the route and closes it with the screen. */
export function useCheckout(route: FlightsBookRouteParams) {
	const user = useAnnouncedValue(EVENTS_AUTH_DID_CHANGE, User.getPreferences);
	// The initializer runs once per mount, so a later sign-in keeps the same checkout and reaches
	// it through `welcomeUser`.
	const [checkout] = useState(() => new Checkout(route, user));
	const close = useCloseScreen();
	const showOutcome = useShowOutcome();

	const open = useEffectEvent(() => {
		const { alerts, flights } = LocalizedStrings;
		if (!checkout.open()) {
			close();
			afterPopup(() => AlertHelper.showInfo(alerts.error, flights.booking.genericError));
			return;
		}
		const { chargeData } = route.details.misc;
		const rise = priceRise(chargeData);
		if (!rise) return;
		// The rise is already in the currency of the charge, hence the rate of 1.
		const amount = convertPrice(rise, {}, 1, chargeData.currency.currency_code);
		const text = flights.booking.priceIncrease(amount);
		showOutcome(() => AlertHelper.showInfo(alerts.warningTitle, text));
	});
	useEffect(() => {
		open();
		return () => checkout.close();
	}, [checkout]);

	// Stands after the opening effect, since effects run in order: a user who is already signed in
	// is welcomed after `open`.
	useEffect(() => {
		if (user) checkout.welcomeUser(user);
	}, [checkout, user]);
	// Without a stable callback the keyboard would be dismissed after every render.
	useFocusEffect(useCallback(() => keyboard.dismiss(), []));

	return { checkout, state: useStore(checkout.store), user };
}
