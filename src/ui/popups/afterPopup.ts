import { navigationRef } from '@/navigation/navigationRef';
import { isPopupOpen } from './isPopupOpen';

/**
 * Shows a popup as soon as no other is on the screen. A popup asked for while one is leaving is dropped,
 * and the answer to a tapped "Yes" may come back faster than the question leaves.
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
