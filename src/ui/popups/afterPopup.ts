import { useRoute } from '@react-navigation/native';
import { isScreenOpen, navigationRef } from '@/navigation/navigation';

/** True as long as the popup's route is on top, also while its content is leaving. */
export function isPopupOpen(): boolean {
	return navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === 'PubSubModal';
}

/**
 * Shows a popup as soon as no other is on the screen, for what comes by itself and may find one that stays:
 * `AlertHelper` would drop it. An answer that opens the next popup doesn't need this.
 * Screens use `useShowOutcome`, which also knows whether the screen is still open.
 */
export function afterPopup(show: () => void): void {
	if (!isPopupOpen()) {
		show();
		return;
	}
	const stop = navigationRef.addListener('state', () => {
		if (isPopupOpen()) return;
		stop();
		show();
	});
}

/**
 * For popups that tell how a request of this screen ended:
 * `showOutcome(() => AlertHelper.showInfo(title, text))`.
 * Waits until the popup on the screen has gone, and shows nothing when this screen has closed meanwhile.
 */
export function useShowOutcome(): (show: () => void) => void {
	const { key } = useRoute();
	return (show) =>
		afterPopup(() => {
			if (isScreenOpen(key)) show();
		});
}
