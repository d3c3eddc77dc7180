/*
 * Stores that the onboarding is over, then updates the state on show, and asks for the push
 * permission last.
 */
import { NotificationHelper } from '@/core/notifications/NotificationHelper';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { LiveParam } from '@/navigation/LiveParam';
import { openInnerModal, whenTabsAreOpen } from '../navigators/whenTabsAreOpen';
import { useOpening } from './useOpening';

/** Ends the onboarding for good; the tabs take its place. */
export function closeOnboarding(openSignUp: boolean): void {
	LocalDataStorage.finishOnboarding();
	useOpening.setState({ isOnboarding: false });
	if (openSignUp) {
		// The question waits until the form is closed, so that the two don't compete for the
		// screen.
		openInnerModal('Auth', {
			onClose: new LiveParam(() => NotificationHelper.askForPushPermission('close_signup')),
		});
	} else {
		// Without the form, the question waits for the tabs instead.
		whenTabsAreOpen(() => NotificationHelper.askForPushPermission('close_onboarding'));
	}
}
