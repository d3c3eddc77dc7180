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

/**
 * Turns the popups that are asked for on the bus into their route. What is asked for while another popup is
 * leaving follows it, one after another. Returns the function that stops it.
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
			// On a popup that is leaving the sheet would go with it.
			const show = isPopupLeaving() ? afterPopup : (open: () => void) => open();
			show(() => openPopup({ type: 'fullScreenModal', ...modal }));
		}),
	];
	return () => subscriptions.forEach(unsubscribe);
}

function openPopup(request: PopupRequest) {
	// Before the start and during onboarding there is no route for popups.
	if (!navigationRef.isReady()) return;
	if (!navigationRef.getRootState()?.routeNames.includes('PubSubModal')) return;
	navigationRef.navigate('PubSubModal', { popup: new LiveParam(request) });
}

function closePopup() {
	const route = navigationRef.getCurrentRoute();
	if (route && isPopupOpen()) closeScreen(route.key);
}

function isPopupLeaving() {
	const params = isPopupOpen() && navigationRef.getCurrentRoute()?.params;
	return !!params && 'isLeaving' in params && params.isLeaving === true;
}
