import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { AlertHelper } from '@/ui/popups/AlertHelper';

/** The popup leaves before the browser comes: iOS can't show one above the other. */
const POPUP_LEAVES = 500;

/** Explains a kind of fare in a sentence, with the help article a tap away. */
export function showFareInfo(text: string, article: string) {
	AlertHelper.showOkCancel('', inCapitals(text.charAt(0)) + text.slice(1), {
		cancelButtonTitle: LocalizedStrings.flights.moreInfo,
		cancelAction: () => setTimeout(() => InAppBrowser.open(article), POPUP_LEAVES),
	});
}
