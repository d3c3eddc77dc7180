import { useEffect, useEffectEvent } from 'react';
import { getErrorStatus } from '@/core/backend/backendErrors';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { AlertHelper } from '../popups/AlertHelper';
import { useShowOutcome } from '../popups/afterPopup';

/**
 * Tells the user that the backend has failed: "Nothing found" would be wrong then. Further failures
 * aren't worth another popup until all `errors` are gone.
 */
export function useServerErrorPopup(...errors: (Error | undefined)[]) {
	const showOutcome = useShowOutcome();
	const tell = useEffectEvent(() => {
		const { warningTitle, serverError } = LocalizedStrings.alerts;
		showOutcome(() => AlertHelper.showInfo(warningTitle, serverError));
	});
	const hasFailed = errors.some((error) => (getErrorStatus(error) ?? 0) >= 500);
	useEffect(() => {
		if (hasFailed) tell();
	}, [hasFailed]);
}
