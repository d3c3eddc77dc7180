import { navigationRef } from '@/navigation/navigationRef';

/** True as long as the popup's route is on top, also while its content is leaving. */
export function isPopupOpen(): boolean {
	return navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === 'PubSubModal';
}
