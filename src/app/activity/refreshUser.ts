import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { User } from '@/core/user/User';
import type { UserInfoResponse } from '@/core/user/userInfo';
import { openInnerModal } from '../navigators/openInnerModal';

/** The session may have ended and the account changed while the app was away. */
export async function refreshUser(): Promise<void> {
	if (!User.getSessionID()) {
		await User.pseudoLogin();
		if (User.getSessionID()) await User.fetchUserInfo();
		return;
	}
	User.updateUserInfoIfNeeded();
	// The reply itself signs out a user whose account isn't activated.
	const wasLoggedIn = User.isLoggedIn();
	const reply = await User.fetchUserInfo();
	if (reply.success && wasLoggedIn && !User.isActivated()) askToActivate(reply);
	AnalyticsHelper.updateUserAttributes();
}

function askToActivate({ code_length: codeLength, user }: UserInfoResponse) {
	openInnerModal('ActivateAccount', { codeLength, email: user?.email ?? undefined });
}
