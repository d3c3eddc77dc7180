import { subscribe, unsubscribe } from '@/core/bus/bus';
import {
	EVENTS_ALERT_DID_DISMISS,
	EVENTS_ALERT_DID_SHOW,
	EVENTS_MODAL_DID_DISMISS,
	EVENTS_MODAL_DID_SHOW,
} from '@/core/constants/topics';
import { LiveParam } from '@/navigation/LiveParam';
import { closeScreen, navigationRef } from '@/navigation/navigation';
import type { PopupRequest } from '@/navigation/RootRoutes';
import { afterPopup, isPopupOpen } from '@/ui/popups/afterPopup';
import { isLeavingPopup } from './besidePopup';

/**
 * Opens the popups that are requested on the event bus. Requests that arrive while another popup is
 * closing wait for it, and open one after another. Returns an unsubscribe function.
 */
export function listenToPopupTopics(): () => void {
	const subscriptions = [
		subscribe(EVENTS_ALERT_DID_DISMISS, closePopup),
		subscribe(EVENTS_ALERT_DID_SHOW, (alert) => {
			if (isPopupOpen() && !isPopupLeaving()) return;
			afterPopup(() => openPopup({ type: 'alert', ...alert }));
		}),
		subscribe(EVENTS_MODAL_DID_DISMISS, closePopup),
		subscribe(EVENTS_MODAL_DID_SHOW, (modal) => {
			// A sheet above a closing popup would be closed with it.
			const show = isPopupLeaving() ? afterPopup : (open: () => void) => open();
			show(() => openPopup({ type: 'fullScreenModal', ...modal }));
		}),
	];
	return () => subscriptions.forEach(unsubscribe);
}

function openPopup(request: PopupRequest) {
	// The popup route doesn't exist during the start and the onboarding.
	if (!navigationRef.isReady()) return;
	if (!navigationRef.getRootState()?.routeNames.includes('PubSubModal')) return;
	navigationRef.navigate('PubSubModal', { popup: new LiveParam(request) });
}

function closePopup() {
	const route = navigationRef.getCurrentRoute();
	if (route && isPopupOpen()) closeScreen(route.key);
}

function isPopupLeaving() {
	const route = navigationRef.isReady() && navigationRef.getCurrentRoute();
	return !!route && isLeavingPopup(route);
}
