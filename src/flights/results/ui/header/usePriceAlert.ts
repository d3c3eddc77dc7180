/*
 * Tells a component whether the current search has a price alert and gives it a toggle. The
 * tracked state is read from `priceAlert` again after each bus event, so the hook keeps no copy of
 * its own; only the busy flag is local.
 */
import { useRoute } from '@react-navigation/native';
import { useState, useSyncExternalStore } from 'react';
import { useStore } from 'zustand';
import { subscribe, unsubscribe } from '@/core/bus/bus';
import { EVENTS_SEARCH_TRACKED } from '@/core/constants/topics';
import { NotificationHelper } from '@/core/notifications/NotificationHelper';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { isScreenOpen } from '@/navigation/navigation';
import { showNotice } from '@/ui/notices/showNotice';
import type { FlightResults } from '../../data/FlightResults';
import { priceAlert } from '../../data/priceAlert';

/** Whether the search on show is tracked, and the way to change that. */
export function usePriceAlert(results: FlightResults) {
	const { key } = useRoute();
	const search = useStore(results.store, (state) => state.search);
	// `watchAlerts` lives outside the hook because a new function on each render would make React
	// subscribe again each time.
	const isTracked = useSyncExternalStore(watchAlerts, () => priceAlert.isOn(search));
	const [isChanging, setChanging] = useState(false);

	const toggle = async () => {
		setChanging(true);
		const change = isTracked ? priceAlert.remove : priceAlert.save;
		const isDone = await change(results.state);
		setChanging(false);
		// The user may have left during the request, and the notice would then appear over another
		// screen.
		if (!isScreenOpen(key)) return;
		if (!isDone) return showNotice(LocalizedStrings.errors.somethingWentWrong);
		const { addNewAlert, removeAlert } = LocalizedStrings.flights.favorites;
		// `isTracked` is still the value from before the change, so true here means that the alert
		// has just been removed.
		showNotice(isTracked ? removeAlert : addNewAlert);
		if (!isTracked) NotificationHelper.askForPushPermission('add_favorite');
	};
	return { isTracked, isChanging, toggle };
}

function watchAlerts(onChange: () => void) {
	const subscription = subscribe(EVENTS_SEARCH_TRACKED, onChange);
	return () => unsubscribe(subscription);
}
