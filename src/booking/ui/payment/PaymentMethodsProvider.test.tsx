/*
 * Checks that saved cards don't outlive their user, for both ways in which the provider starts a
 * new session. Each case reads and deletes cards, lets the user leave during another read, then
 * reads again as the next user.
 */
import { act, render, screen } from '@testing-library/react';
import type { ReactElement } from 'react';
import { Text } from 'react-native';
import { UserAuthStateContext } from '@/contexts/session';
import { publish } from '@/core/bus/bus';
import { EVENTS_USER_DID_LEAVE } from '@/core/constants/topics';
import { PaymentMethodsProvider, usePaymentMethods } from './PaymentMethodsProvider';

/**
 * The list is empty before the first read, so "Delete" does nothing then.
 */
function Cards() {
	const { data, getAllPaymentMethods, deletePaymentMethod } = usePaymentMethods();
	const [preferred] = data;
	return (
		<>
			<Text onPress={() => getAllPaymentMethods()}>Read</Text>
			<Text onPress={() => preferred && deletePaymentMethod(preferred)}>Delete</Text>
			<Text testID="cards">{data.map(({ cardNumber }) => cardNumber).join(' ')}</Text>
		</>
	);
}

/**
 * Both values give the same tree, so a rerender keeps the provider mounted with its state.
 */
const app = (isLoggedIn: boolean) => (
	<UserAuthStateContext value={{ isLoggedIn, isTikTokLinked: false }}>
		<PaymentMethodsProvider>
			<Cards />
		</PaymentMethodsProvider>
	</UserAuthStateContext>
);

/**
 * `isLoggedIn` stays true here, so only the event can reset the cards.
 */
const replaceUser = () => act(() => publish(EVENTS_USER_DID_LEAVE, { reason: 'replaced' }));

test.each([
	['after a sign-out', (rerender: (app: ReactElement) => void) => rerender(app(false))],
	['after signing in directly', replaceUser],
])('the next user doesn’t see the cards of the last one: %s', async (_, leave) => {
	jest.useFakeTimers();
	const { rerender } = render(app(true));
	const shown = () => screen.getByTestId('cards').textContent;
	const tap = (name: string) => act(() => screen.getByText(name).click());
	const wait = () => act(() => jest.advanceTimersByTimeAsync(500));

	tap('Read');
	await wait();
	tap('Delete');
	tap('Read');
	await wait();
	expect(shown()).toBe('1042 6961');

	// Still running when the user leaves: its late result must not show up.
	tap('Read');
	leave(rerender);
	await wait();
	expect(shown()).toBe('');
	tap('Read');
	await wait();
	expect(shown()).toBe('4242 1042 6961');
});
