/*
 * Checks that a score which failed to send can be sent again from another screen, but not after
 * its player has left. A stub screen exposes the hook's function, requests fail by default, and
 * the tests answer the mocked question by calling its actions.
 */
import { openScreen, renderScreen } from '@test/renderScreen';
import { act } from '@testing-library/react';
import { Router } from '@/core/backend/Router';
import { publish } from '@/core/bus/bus';
import { EVENTS_USER_DID_LEAVE } from '@/core/constants/topics';
import { closeScreen, navigationRef } from '@/navigation/navigation';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { useSendResult } from './useSendResult';

const result = { id: 7, answers: 4095, time: 41.5 };
/**
 * Set when `TarvGuesser` renders, so the setup must open that screen first; it stays callable
 * after the screen has closed.
 */
let send: ReturnType<typeof useSendResult>;

function TarvGuesser() {
	send = useSendResult();
	return null;
}

const Blank = () => null;
const routes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const request = jest.spyOn(Router, 'requestJSON');
const ask = jest.spyOn(AlertHelper, 'showOkCancel').mockImplementation();

beforeEach(async () => {
	request.mockReset().mockRejectedValue(new Error('Network request failed'));
	ask.mockClear();
	renderScreen({ Tab: Blank, TarvGuesser, Auth: Blank });
	await openScreen('TarvGuesser', undefined);
});

async function sendOffline() {
	await send(result);
	jest.mocked(console.warn).mockClear();
}

test('a score that could not be sent can be sent again from another screen', async () => {
	// Closed before sending, so the question outlives its screen.
	act(() => closeScreen(navigationRef.getCurrentRoute()?.key ?? ''));
	await sendOffline();
	await openScreen('Auth', {});
	const [, , answers] = ask.mock.lastCall ?? [];
	request.mockResolvedValue({ success: true });
	await act(async () => answers?.okAction?.());
	// The failed attempt and the retry.
	expect(request).toHaveBeenCalledTimes(2);
	expect(request.mock.lastCall?.[1]).toEqual(result);

	// The game's screen has gone already, so cancelling must not close another one.
	act(() => answers?.cancelAction?.());
	expect(routes()).toEqual(['Tab', 'Auth']);
});

test('a score is not sent after its player has signed out, but the next player’s is', async () => {
	await sendOffline();
	publish(EVENTS_USER_DID_LEAVE, { reason: 'signed-out' });
	const [, , answers] = ask.mock.lastCall ?? [];
	await act(async () => answers?.okAction?.());
	// Just the attempt before signing out; the retry sent nothing.
	expect(request).toHaveBeenCalledTimes(1);

	await sendOffline();
	expect(ask).toHaveBeenCalledTimes(2);
});
