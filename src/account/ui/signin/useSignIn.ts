/*
 * Gives the sign-in screen its actions and its loading state. Signing in by e-mail, registering
 * and the services share one path: a request is made, then its result either finishes the sign-in,
 * leads to the code screen or ends the session. Password recovery has its own path, which leads to
 * the same code screen.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Config } from '@/core/config/Config';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { LiveParam } from '@/navigation/LiveParam';
import { isScreenOpen, replaceScreen } from '@/navigation/navigation';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { useShowOutcome } from '@/ui/popups/afterPopup';
import { useBaseComponent } from '@/ui/screen/BaseComponentProvider';
import { leaveSession } from '../../data/signin/leaveSession';
import { type Provider, signInWith } from '../../data/signin/providers';
import {
	type Credentials,
	registerWithEmail,
	requestRecovery,
	type SignedIn,
	signInWithEmail,
} from '../../data/signin/signIn';
import type { AccountModalRoutes, ActivateAccountParams } from '../../routes';
import { confirmCaptcha } from '../captcha/confirmCaptcha';
import { finishSignIn } from './finishSignIn';

/**
 * All ways to sign in. Each closes the screen when done, or shows a popup with the reason if it
 * fails.
 */
export function useSignIn() {
	const { key, params } = useRoute<RouteProp<AccountModalRoutes, 'Auth'>>();
	const { isLoading, startLoading, stopLoading } = useBaseComponent();
	const showOutcome = useShowOutcome();
	const onClose = params?.onClose?.value;

	const warn = (text: string) =>
		showOutcome(() => AlertHelper.showInfo(LocalizedStrings.alerts.warningTitle, text));

	// The code screen takes the place of this one and has a route key of its own. It hands that
	// key to `finishSignIn`, since the key of this screen no longer matches an open screen by
	// then.
	const askForCode = (code: ActivateAccountParams) => {
		AnalyticsHelper.addEvent('show_activate_account', 'Auth');
		replaceScreen(key, 'ActivateAccount', {
			...code,
			onClose: new LiveParam((routeKey) => finishSignIn(routeKey, onClose)),
		});
	};

	const goOn = ({ isActivated, ...code }: SignedIn) => {
		if (isActivated) finishSignIn(key, onClose);
		else if (isScreenOpen(key)) askForCode({ ...code, viewType: 'activation' });
		// The user closed the screen, which ends the session just as leaving the code screen does.
		else leaveSession();
	};

	// An undefined result means that the attempt ended without a sign-in, so nothing happens
	// except that the spinner stops. A rejection that is not an `Error` ends just as quietly.
	// Because errors are caught here, `stopLoading` is reached after a failure too.
	const attempt = async (signIn: () => Promise<SignedIn | undefined>) => {
		try {
			const signedIn = await signIn();
			if (signedIn) goOn(signedIn);
		} catch (error) {
			if (error instanceof Error) warn(error.message);
		}
		stopLoading();
	};

	const submit = (
		send: (credentials: Credentials) => Promise<SignedIn>,
		credentials: Credentials,
		isCaptchaAsked: boolean,
	) =>
		attempt(async () => {
			startLoading();
			if (!isCaptchaAsked) return send(credentials);
			const captchaToken = await confirmCaptcha();
			// Without a token the request is never sent, and `attempt` receives undefined.
			return captchaToken === undefined ? undefined : send({ ...credentials, captchaToken });
		});

	return {
		isLoading,

		signInWithEmail: (credentials: Credentials) =>
			submit(signInWithEmail, credentials, Config.getBooleanValue('isCapchtaRequired')),

		registerWithEmail: (credentials: Credentials) =>
			submit(
				registerWithEmail,
				credentials,
				Config.getBooleanValue('isCapchtaRequired') &&
					Config.getBooleanValue('isRegistrationCaptchaRequired'),
			),

		signInWith: (provider: Provider) =>
			attempt(() => {
				// No spinner for TikTok at first: its page may stay open behind the app, so the screen must
				// stay usable.
				if (provider !== 'tiktok') startLoading();
				return signInWith(provider, startLoading);
			}),

		async resetPassword(email: string) {
			if (!email) {
				warn(LocalizedStrings.rewards.enterEmail);
				return;
			}
			startLoading();
			try {
				// The code length is awaited before `askForCode` is called, so a failed request
				// leaves this screen in place.
				askForCode({ email, codeLength: await requestRecovery(email), viewType: 'recovery' });
			} catch (error) {
				if (error instanceof Error) warn(error.message);
			}
			stopLoading();
		},
	};
}
