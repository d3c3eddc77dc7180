import { useEffect, useEffectEvent } from 'react';
import { getErrorStatus } from '@/core/backend/backendErrors';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { AlertHelper } from '../popups/AlertHelper';
import { useShowOutcome } from '../popups/afterPopup';

/** Tells the user that the backend has failed: "Nothing found" would be wrong then. */
export function useServerErrorPopup(error?: Error) {
	const showOutcome = useShowOutcome();
	const tell = useEffectEvent(() => {
		const { warningTitle, serverError } = LocalizedStrings.alerts;
		showOutcome(() => AlertHelper.showInfo(warningTitle, serverError));
	});
	useEffect(() => {
		if ((getErrorStatus(error) ?? 0) >= 500) tell();
	}, [error]);
}
