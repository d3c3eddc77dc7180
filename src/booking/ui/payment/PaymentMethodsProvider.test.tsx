import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { UserAuthStateContext } from '@/contexts/session';
import { PaymentMethodsProvider, usePaymentMethods } from './PaymentMethodsProvider';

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

const app = (isLoggedIn: boolean) => (
	<UserAuthStateContext value={{ isLoggedIn, isTikTokLinked: false }}>
		<PaymentMethodsProvider>
			<Cards />
		</PaymentMethodsProvider>
	</UserAuthStateContext>
);

test('the next traveller finds neither the cards of the last one nor a late answer about them', async () => {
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

	tap('Read');
	rerender(app(false));
	await wait();
	expect(shown()).toBe('');
	tap('Read');
	await wait();
	expect(shown()).toBe('4242 1042 6961');
});
