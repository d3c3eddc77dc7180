/*
 * Saves the picked airport and reports the attempt and its outcome. The screen is finished after
 * success and failure alike, so the user isn't kept waiting on it.
 */
import { useState } from 'react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { keyboard } from '@/platform/keyboard';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { afterPopup } from '@/ui/popups/afterPopup';
import { saveHomeAirport } from '../../data/homeAirport';
import { convertMetaTypeToSuggestion } from '../../model/places/pickedPlaces';
import type { PickedPlace } from '../../model/SuggestionProps';

/**
 * Without a result it reports the attempt. A second call then adds `ok` or `fail`, so each save
 * sends two events.
 */
const reportSave = (result?: string, parameters?: { reason: string }) =>
	AnalyticsHelper.addTapButtonEvent('save', 'HomeAirport', parameters, result);

/** Saves an airport as soon as it is picked. `finish` closes the screen and tells whether it was still open. */
export function useSaveHomeAirport(finish: () => boolean) {
	const [isSaving, setIsSaving] = useState(false);
	const save = async (picked: PickedPlace) => {
		keyboard.dismiss();
		reportSave();
		// Not set back afterwards, because `finish` is called on either outcome and the screen
		// goes away.
		setIsSaving(true);
		try {
			await saveHomeAirport(convertMetaTypeToSuggestion(picked)?.code);
			reportSave('ok');
			finish();
		} catch (error) {
			AnalyticsHelper.handleError('RequestType.USER_UPDATE_PROFILE / _didTapSave', error);
			const reason = Router.printableErrorMessage(
				error,
				LocalizedStrings.errors.somethingWentWrong,
			);
			reportSave('fail', { reason });
			// The message is shown only if this call closed the screen. A user who had already
			// left isn't interrupted.
			if (finish()) {
				afterPopup(() => AlertHelper.showInfo(LocalizedStrings.alerts.error, reason));
			}
		}
	};
	return { isSaving, save };
}
