/*
 * Asks the store for its latest version and offers the update if this app is behind it. If the
 * store can't be asked, the offer is made without a version.
 */
import { Config } from '@/core/config/Config';
import { Constants } from '@/core/constants/Constants';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { storeVersion } from '@/platform/device/storeVersion';
import { links } from '@/platform/links/links';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { afterPopup } from '@/ui/popups/afterPopup';
import { whenTabsAreOpen } from '../navigators/whenTabsAreOpen';

let wasOffered = false;

/**
 * Offers an update from the store when the backend requires a newer version: once per start, and
 * again after "Update".
 */
export async function offerStoreUpdate(): Promise<void> {
	if (wasOffered || !Config.getBooleanValue('isUpdateNeeded')) return;
	// Set before the first `await`, so that a second call during the request doesn't lead to a
	// second offer.
	wasOffered = true;
	try {
		const latest = await storeVersion.getLatest();
		if (await storeVersion.needsUpdateTo(latest)) offer(latest);
	} catch (error) {
		console.warn('The store did not tell its version', error);
		offer();
	}
}

function offer(version?: string) {
	const texts = LocalizedStrings.config.needsUpdate;
	// Waits for the tabs first and for other popups after that.
	whenTabsAreOpen(() =>
		afterPopup(() =>
			AlertHelper.showOkCancel(
				texts.alertTitle,
				version ? texts.alertContent(version) : texts.alertContentNoVersion,
				{
					okButtonTitle: texts.alertButtonTitle,
					okAction() {
						// Whoever comes back from the store without updating is asked again.
						wasOffered = false;
						links.open(Constants.APP_STORE_URL()).catch(() => {});
					},
				},
			),
		),
	);
}
