import { INVALID_SERVER_RESPONSES } from '@/core/backend/backendErrors';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '../images/Images';
import type { PictureSource } from '../images/PictureSource';

export interface EmptyScreenContent {
	image?: PictureSource;
	message?: string;
	/** Not given: a button only where there is something to retry. */
	showButton?: boolean;
	buttonTitle?: string;
	buttonAction?: () => void;
}

/**
 * What a screen without data says. A load that failed for want of a connection says so
 * and offers to try again, whatever the screen would say otherwise.
 */
export function emptyScreenContent(
	content: EmptyScreenContent,
	fetchError?: Error | null,
	retry?: () => void,
): EmptyScreenContent {
	const isOffline = !!fetchError && INVALID_SERVER_RESPONSES.includes(fetchError.message);
	if (!isOffline) return content;
	return {
		image: Images.shared.offlinePlaceholder,
		message: LocalizedStrings.errors.offline,
		showButton: content.showButton ?? true,
		buttonTitle: LocalizedStrings.errors.retry,
		buttonAction: retry ?? content.buttonAction,
	};
}
