/*
 * Renders prices for a user who pays in yen and compares the text, with and without a currency
 * given by the caller.
 */
import { render } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { UserCurrencyContext } from '@/contexts/session';
import { PriceWithCurrencyText } from './PriceWithCurrencyText';

const yen = { currency_code: 'JPY', currency_rate: 150 };
const euro = { currencyCode: 'EUR', currencyRate: 1 };

// At a rate of 150, 100 becomes 15,000. A currency code alone keeps the user's rate, hence
// €15,000. Only the number 0 gets the zero symbol, not the string '0'.
test.each<[string, ComponentProps<typeof PriceWithCurrencyText>]>([
	['¥15,000', { price: 100 }],
	['¥15,000', { price: '100.004' }],
	['€100', { price: 100, ...euro }],
	['€15,000', { price: 100, currencyCode: 'EUR' }],
	['－', { price: 0, options: { zeroSymbol: '－' } }],
	['¥0', { price: 0 }],
	['¥0', { price: '0', options: { zeroSymbol: '－' } }],
	['', { price: 'soon' }],
	['from €100', { price: 100, ...euro, transformPrice: (price) => `from ${price}` }],
])('draws %s', (text, props) => {
	const { container } = render(
		<UserCurrencyContext value={yen}>
			<PriceWithCurrencyText {...props} />
		</UserCurrencyContext>,
	);
	expect(container.textContent).toBe(text);
});
