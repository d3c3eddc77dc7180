import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { User } from '@/core/user/User';
import { UserAuthProvider } from './userAuth/UserAuthProvider';
import { useUserAuth } from './userAuth/useUserAuth';
import { UserCurrencyContext } from './userCurrency/UserCurrencyContext';
import { UserCurrencyProvider } from './userCurrency/UserCurrencyProvider';
import { useUserCurrencyContext } from './userCurrency/useUserCurrencyContext';

function Session({ testID }: { testID: string }) {
	const { isLoggedIn } = useUserAuth();
	const { currency_code } = useUserCurrencyContext();
	return <Text testID={testID}>{`${isLoggedIn ? 'in' : 'out'} ${currency_code}`}</Text>;
}

test('screens follow the session, except below a checkout with a currency of its own', async () => {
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
	expect(shown()).toEqual(['in EUR', 'in GBP']);
});
