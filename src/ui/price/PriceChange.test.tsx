/*
 * Checks how a change in US cents is converted, rounded and signed.
 */
import { render } from '@testing-library/react';
import { UserCurrencyContext } from '@/contexts/session';
import { PriceChange } from './PriceChange';

const yen = { currency_code: 'JPY', currency_rate: 150 };
const dollar = { currency_code: 'USD', currency_rate: 1 };

// 60 cents are 0.6 dollars, or 90 yen. In dollars, rounding down turns 0.6 into 0 but -0.6 into
// -1.
test.each([
	[60, yen, '+90'],
	[0, yen, '－'],
	[60, dollar, '－'],
	[-60, dollar, '-1'],
])('a change of %d cents in %j reads "%s"', (cents, currency, text) => {
	const { container } = render(
		<UserCurrencyContext value={currency}>
			<PriceChange cents={cents} />
		</UserCurrencyContext>,
	);
	expect(container.textContent).toBe(text);
});
