import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Constants } from '@/core/constants/Constants';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { isDemo } from '@/platform/services/isDemo';
import { WebFrame } from '@/platform/views/WebFrame';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { afterPopup } from '@/ui/popups/afterPopup';
import { captchaMessages, captchaPage } from '../../model/signin/captchaPage';

/**
 * Shows a captcha. Resolves to the token for the backend, or to undefined if it wasn't solved. A
 * release without a key for the service has none: the backend decides about its empty token.
 */
export async function confirmCaptcha(): Promise<string | undefined> {
	if (!Constants.RECAPTCHA_SITE_KEY && !isDemo) return '';
	return new Promise((onEnd) => {
		afterPopup(() => AlertHelper.showCustom(<ConfirmGoogleCaptcha onEnd={onEnd} />, 'fullScreen'));
	});
}

/** Milliseconds for which a failed captcha stays open for another try. */
const patience = 3000;

const { cancelled, expired, failed } = captchaMessages;

/** The captcha in full screen. `onEnd` may be called several times; only the first call counts. */
export function ConfirmGoogleCaptcha({ onEnd }: { onEnd: (token?: string) => void }) {
	const farewell = useRef<ReturnType<typeof setTimeout>>(undefined);
	const end = (token?: string) => {
		onEnd(token);
		AlertHelper.dismiss();
	};

	useEffect(
		() => () => {
			clearTimeout(farewell.current);
			// The phone's back button closes the captcha, too.
			onEnd();
		},
		[onEnd],
	);

	const listen = (message: string) => {
		clearTimeout(farewell.current);
		if (message === cancelled) end();
		else if ([expired, failed, ''].includes(message)) {
			AnalyticsHelper.handleError(`Captcha failed with code: ${message}`);
			farewell.current = setTimeout(end, patience);
		} else end(message);
	};

	return (
		<SafeAreaView style={styles.screen}>
			<WebFrame
				onMessage={listen}
				source={{
					html: captchaPage({
						siteKey: Constants.RECAPTCHA_SITE_KEY,
						languageCode: DeviceProfile.language ?? 'en',
						cancelButtonText: LocalizedStrings.alerts.cancel,
					}),
					// The captcha service identifies the app by this address.
					baseUrl: 'http://localhost',
				}}
				style={styles.screen}
				title="reCAPTCHA"
			/>
		</SafeAreaView>
	);
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
