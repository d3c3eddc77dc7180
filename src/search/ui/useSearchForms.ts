import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { subscribe, unsubscribe } from '@/core/bus/bus';
import { EVENTS_FEATURES_DID_CHANGE } from '@/core/constants/topics';
import type { AirportInfo } from '@/core/location/LocationValue';
import { appState } from '@/platform/appState';
import { SearchForms } from '../data/form/SearchForms';
import type { SearchRouteParams } from '../routes';

/** The forms, for as long as the screen is open; they follow the route and the user's position. */
export function useSearchForms(params?: SearchRouteParams, airport?: AirportInfo): SearchForms {
	const [forms] = useState(() => new SearchForms(params));
	useEffect(() => () => forms.close(), [forms]);
	useEffect(() => forms.followRoute(params), [forms, params]);
	useEffect(() => {
		if (airport) forms.takeLocation(airport);
	}, [forms, airport]);
	useEffect(() => {
		forms.followFeatures();
		const subscription = subscribe(EVENTS_FEATURES_DID_CHANGE, () => forms.followFeatures());
		return () => unsubscribe(subscription);
	}, [forms]);
	useFocusEffect(
		useCallback(() => {
			forms.renewPastDates();
			// The app may come back days later, with this screen still on show.
			return appState.subscribe(() => forms.renewPastDates());
		}, [forms]),
	);
	return forms;
}
