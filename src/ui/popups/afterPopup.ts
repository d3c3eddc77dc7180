import { useRoute } from '@react-navigation/native';
import { isScreenOpen, navigationRef } from '@/navigation/navigation';
import { whenUncovered } from '@/platform/screen/aboveApp';

/** True while the popup's route is on top, also while its content slides out. */
export function isPopupOpen(): boolean {
	return navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === 'PubSubModal';
}

/**
 * Shows a popup as soon as no other is open, and no page that it would close on iPhones. For popups
 * that don't follow a tap: `AlertHelper` would drop them while another one stays open. An answer
 * that opens the next popup doesn't need this. Screens use `useShowOutcome`, which also checks that
 * the screen is still open.
 */
export function afterPopup(show: () => void): void {
	whenUncovered(() => {
		if (!isPopupOpen()) {
			show();
			return;
		}
		const stop = navigationRef.addListener('state', () => {
			if (isPopupOpen()) return;
			stop();
			afterPopup(show);
		});
	});
}

/**
 * For popups that tell how a request of this screen ended: `showOutcome(() =>
 * AlertHelper.showInfo(title, text))`. Waits until no other popup is open, and shows nothing if
 * this screen has closed meanwhile.
 */
export function useShowOutcome(): (show: () => void) => void {
	const { key } = useRoute();
	return (show) =>
		afterPopup(() => {
			if (isScreenOpen(key)) show();
		});
}
