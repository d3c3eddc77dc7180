import { useQueryClient } from '@tanstack/react-query';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { isConnectionLost } from '@/core/backend/backendErrors';
import { Router } from '@/core/backend/Router';
import { subscribe } from '@/core/bus/bus';
import { EVENTS_USER_DID_LEAVE } from '@/core/constants/topics';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { afterPopup, useShowOutcome } from '@/ui/popups/afterPopup';
import { gamesQuery, sendAnswers } from '../data/games';
import type { GameResult } from '../model/gameRules';

const { alerts, errors } = LocalizedStrings;

/** Aborted when the player leaves, so that the next one neither sends nor sees their scores. */
let playerLeft = new AbortController();
subscribe(EVENTS_USER_DID_LEAVE, () => {
	playerLeft.abort();
	playerLeft = new AbortController();
});

/**
 * Sends the result of a game, even after its screen has closed. When that fails for lack of a
 * connection, the player can retry from any screen until the session changes.
 */
export function useSendResult() {
	const cache = useQueryClient();
	const close = useCloseScreen();
	const showOutcome = useShowOutcome();

	const send = async (result: GameResult) => {
		const { signal } = playerLeft;
		try {
			await sendAnswers(result, signal);
			cache.invalidateQueries(gamesQuery);
		} catch (error) {
			if (signal.aborted) return;
			AnalyticsHelper.handleError('RequestType.TARVGUESSER_POST_RESULTS', error);
			const text = Router.printableErrorMessage(error);
			if (!isConnectionLost(error)) {
				showOutcome(() => {
					if (!signal.aborted) AlertHelper.showInfo(alerts.warningTitle, text, close);
				});
				return;
			}
			afterPopup(() => {
				if (signal.aborted) return;
				AlertHelper.showOkCancel(alerts.warningTitle, text, {
					okButtonTitle: errors.retry,
					okAction() {
						if (!signal.aborted) send(result);
					},
					cancelAction: close,
				});
			});
		}
	};
	return send;
}
