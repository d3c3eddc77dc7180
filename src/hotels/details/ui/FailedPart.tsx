/*
 * Shows an error where content was expected, with a button that calls the given retry function. A
 * BackendRefusal gets the general wording, while the message for other errors comes from
 * printableErrorMessage.
 */
import { BackendRefusal } from '@/core/backend/ApiResponse';
import { printableErrorMessage } from '@/core/backend/backendErrors';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { NoResultsScreen } from '@/ui/screen/NoResultsScreen';

const { retry, somethingWentWrong } = LocalizedStrings.errors;

/** Replaces a part of the hotel's screen that couldn't be loaded. */
export const FailedPart = ({ error, onRetry }: { error: Error; onRetry: () => void }) => (
	<NoResultsScreen
		buttonAction={onRetry}
		buttonTitle={retry}
		message={error instanceof BackendRefusal ? somethingWentWrong : printableErrorMessage(error)}
		showButton
		style={{ height: 220, minHeight: 220, paddingBottom: 0 }}
	/>
);
