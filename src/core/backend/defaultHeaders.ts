/*
 * Builds the default headers anew at each call, so they follow the current language. On Android
 * the agent reads like "Tarvolin-Android/1.0.0 (14)"; elsewhere "-Android" is absent.
 */
import { BuildManifest } from '@/core/device/BuildManifest';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';

export function defaultHeaders(): Record<string, string> {
	const { isAndroid, platformFormattedText, osVersion } = DeviceProfile;
	const platform = isAndroid ? `-${platformFormattedText}` : '';
	return {
		'User-Agent': `Tarvolin${platform}/${BuildManifest.version} (${osVersion})`,
		'Accept-Language': LocalizedStrings.general.language,
		Accept: 'application/json',
	};
}
