import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { backButton } from '@/platform/backButton';
import type { FlightResults } from '../data/FlightResults';

/** The device's back button leads from the returns to the departures, and only from there out of the screen. */
export function useBackToDepartures(results: FlightResults, showDepartures: () => void) {
	const goBack = useEffectEvent(() => {
		if (!results.state.departure) return false;
		showDepartures();
		return true;
	});
	useFocusEffect(useCallback(() => backButton.subscribe(() => goBack()), []));
}
