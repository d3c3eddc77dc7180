/*
 * Checks that the session and location contexts pass on changes without needless renders. The
 * tests change `User` and `LocationObserver` directly, outside the components, and small probe
 * components show or record what the contexts then deliver.
 */
import { act, render, screen } from '@testing-library/react';
import { useLayoutEffect } from 'react';
import { Text } from 'react-native';
import { Router } from '@/core/backend/Router';
import { LocationObserver } from '@/core/location/LocationObserver';
import { User } from '@/core/user/User';
import { LocationProvider, useLocationContext } from './location';
import {
	UserAuthProvider,
	UserCurrencyContext,
	UserCurrencyProvider,
	useUserAuth,
	useUserCurrencyContext,
} from './session';

/**
 * Counts the renders of `Session`, since one that yields the same text would leave no trace on the
 * screen.
 */
const drawSession = jest.fn();

function Session({ testID }: { testID: string }) {
	const { isLoggedIn } = useUserAuth();
	const { currency_code } = useUserCurrencyContext();
	drawSession();
	return <Text testID={testID}>{`${isLoggedIn ? 'in' : 'out'} ${currency_code}`}</Text>;
}

test('screens use the session’s currency, except below a checkout with its own', async () => {
	render(
		<UserAuthProvider>
			<UserCurrencyProvider>
				<Session testID="screen" />
				<UserCurrencyContext value={{ currency_code: 'GBP', currency_rate: 1 }}>
					<Session testID="checkout" />
				</UserCurrencyContext>
			</UserCurrencyProvider>
		</UserAuthProvider>,
	);
	const shown = () => ['screen', 'checkout'].map((id) => screen.getByTestId(id).textContent);
	expect(shown()).toEqual(['out USD', 'out GBP']);

	await act(async () => {
		User.makeAccountActive();
		await User.setCurrency('EUR', 0.9);
	});
	// The login reaches both, but the inner provider still hides the session's currency from the
	// checkout.
	expect(shown()).toEqual(['in EUR', 'in GBP']);

	// The count restarts here, so a render caused by setting the same currency and rate again
	// would be noticed.
	drawSession.mockClear();
	await act(() => User.setCurrency('EUR', 0.9));
	expect(drawSession).not.toHaveBeenCalled();
});

function Nearest({ onDraw }: { onDraw: (airport?: string) => void }) {
	const airport = useLocationContext()?.airport;
	onDraw(airport && `${airport.src}${airport.latitude === undefined ? '' : ' with its position'}`);
	return null;
}

test('screens render again only for another airport or the first position', async () => {
	jest.useFakeTimers();
	const draw = jest.fn();
	render(
		<LocationProvider>
			<Nearest onDraw={draw} />
		</LocationProvider>,
	);
	// The lookup is answered with `byPosition` if the request carries a position, and with
	// `byAddress` if not. A refresh can thus name two different airports.
	const refresh = async (byAddress: string, byPosition: string) => {
		jest
			.spyOn(Router, 'requestJSON')
			.mockImplementation(async (_, position) => ({ src: position ? byPosition : byAddress }));
		await act(async () => {
			await LocationObserver.refreshIfNeeded();
			await jest.advanceTimersByTimeAsync(61_000);
		});
	};

	await refresh('JFK', 'JFK');
	await refresh('JFK', 'JFK');
	await refresh('JFK', 'LGA');

	// After the first draw without an airport, three refreshes cause only three more. Repeated
	// answers add none, while the first position and the new airport add one each.
	expect(draw.mock.calls.flat()).toEqual([
		undefined,
		'JFK',
		'JFK with its position',
		'LGA with its position',
	]);
});

function Traveler() {
	// React runs a child's layout effects before the effects of its parents, so the currency
	// changes before an effect of the provider could subscribe to it.
	useLayoutEffect(() => {
		User.setCurrency('CHF', 0.8);
	}, []);
	return <Session testID="screen" />;
}

test('a change during the first render is not missed', () => {
	render(
		<UserCurrencyProvider>
			<Traveler />
		</UserCurrencyProvider>,
	);
	// Only the currency is checked, as no `UserAuthProvider` surrounds this screen.
	expect(screen.getByTestId('screen').textContent).toContain('CHF');
});
