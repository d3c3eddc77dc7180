/*
 * Renders the sign-in screen as in a release and goes through the e-mail form, checking which
 * services are offered and what is sent. The storage flags are set and the backend call is
 * replaced before the screen is rendered.
 */
import { openScreen, renderScreen } from '@test/renderScreen';
import { act, fireEvent, screen } from '@testing-library/react';
import { Router } from '@/core/backend/Router';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { SignIn } from './SignIn';

// Jest hoists this call above the imports, so the replaced value is in place when the sign-in
// screen's modules load.
jest.mock('@/platform/services/isDemo', () => ({ isDemo: false }));

test('a release offers only what is connected, and signs in by e-mail without a captcha', async () => {
	LocalDataStorage.setTikTokEnabled(true);
	LocalDataStorage.setRequiresCaptcha(true);
	const request = jest.spyOn(Router, 'requestJSON').mockResolvedValue({ success: false });
	renderScreen({ Tab: () => null, Auth: SignIn });
	await openScreen('Auth', undefined);
	expect(screen.getAllByText(/^Continue with/).map((title) => title.textContent)).toEqual([
		'Continue with Email',
	]);

	fireEvent.click(screen.getByText('Continue with Email'));
	fireEvent.change(screen.getByPlaceholderText('Email Address'), {
		target: { value: 'ann@example.com' },
	});
	fireEvent.change(screen.getByPlaceholderText('Password'), { target: { value: 'secret' } });
	await act(async () => fireEvent.click(screen.getByTestId('SignIn.button.signIn')));
	expect(request).toHaveBeenCalledWith('AUTH_REGISTER', {
		id: 'ann@example.com',
		password: 'secret',
		captcha: '',
	});
});
