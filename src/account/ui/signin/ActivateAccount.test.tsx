/*
 * Checks that the activation screen goes on without a code once the fetched user is activated. The
 * mock returns the same account object each time, so changing its flag changes the next answer.
 */
import { openScreen, renderScreen } from '@test/renderScreen';
import { act } from '@testing-library/react';
import { Router } from '@/core/backend/Router';
import { User } from '@/core/user/User';
import { LiveParam } from '@/navigation/LiveParam';
import { ActivateAccount } from './ActivateAccount';

test('the code is no longer asked for once the account was activated elsewhere', async () => {
	const account = { activated: false };
	jest
		.spyOn(Router, 'requestJSON')
		.mockImplementation(async () => ({ success: true, user: account }));
	User.setAuthenticatedSessionID("Ann's");
	User.markSignedIn({ isActivated: false });
	const goOn = jest.fn();
	renderScreen({ Tab: () => null, ActivateAccount });
	await openScreen('ActivateAccount', { onClose: new LiveParam(goOn) });
	const comeBack = () => act(() => User.fetchUserInfo());
	await comeBack();
	// A fetch that still reports an inactive account must not move the screen on.
	expect(goOn).not.toHaveBeenCalled();
	account.activated = true;
	await comeBack();
	expect(goOn).toHaveBeenCalledTimes(1);
});
