/*
 * Keeps one game session for as long as the screen is mounted and combines its state with the
 * backend's games to decide what to show. The session's store drives the renders; while results
 * are being sent, its game is also passed to `useGames`. Both sources together give `screen`, and
 * if the games fail to load while no screen can be derived, the hook closes the screen.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'zustand';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { useShowOutcome } from '@/ui/popups/afterPopup';
import { GameSession } from '../data/GameSession';
import { screenOf } from '../model/gameRules';
import { calculateDashboardGameState } from '../model/games';
import { useGames } from './useGames';
import { useSendResult } from './useSendResult';

const { alerts, errors } = LocalizedStrings;

/** The state of the game screen: the session on this phone, and the backend's games. */
export function useTarvGuesser() {
	const cache = useQueryClient();
	const close = useCloseScreen();
	const showOutcome = useShowOutcome();
	const sendResult = useSendResult();
	// Held in state so that later renders keep the same session even if `sendResult` is a new
	// function by then.
	const [session] = useState(() => new GameSession(cache, sendResult));
	useEffect(() => () => session.close(), [session]);

	const state = useStore(session.store);
	const { data: games, isError } = useGames(
		state.gameState === 'sending-results' ? state.game : undefined,
	);
	const screen = screenOf(state, games);

	const giveUp = useEffectEvent(close);
	const isHopeless = isError && screen === undefined;
	// `giveUp` is an effect event, so a new `close` function doesn't run this again.
	useEffect(() => {
		if (isHopeless) giveUp();
	}, [isHopeless]);

	const onStartNewGame = async () => {
		const refusal = await session.start();
		// For all other states, the screen itself explains why there is no game.
		if (!refusal || calculateDashboardGameState(refusal) !== 'play') return;
		showOutcome(() => AlertHelper.showInfo(alerts.error, errors.somethingWentWrong));
	};
	return { session, state, games, screen, onStartNewGame };
}
