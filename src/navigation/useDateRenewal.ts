import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { appState } from '@/platform/device/appState';
import { useSteadyAction } from './useSteadyAction';

/**
 * Lets a screen replace dates that have passed: at each focus and each return to the app, since both
 * may have been left open for days.
 */
export function useDateRenewal(renew: () => void) {
	const steadyRenew = useSteadyAction(renew);
	useFocusEffect(
		useCallback(() => {
			steadyRenew();
			return appState.subscribe(() => steadyRenew());
		}, [steadyRenew]),
	);
}
