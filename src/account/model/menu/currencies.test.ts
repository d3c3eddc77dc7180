/*
 * Checks how `listCurrencies` orders, names and filters the offered currencies.
 */
import { listCurrencies } from './currencies';

test('currencies are sorted by name, after the current one', () => {
	const codes = ['UGX', 'USD', 'CVE', 'XPF', 'XXX', 'AFN', 'XUA', 'EUR', 'AED'];
	const offered = codes.map((currency) => ({ currency, rate: 2 }));
	const list = listCurrencies(offered, 'EUR').map(({ currency }) => currency);
	expect(list).toEqual(['EUR', 'XUA', 'AFN', 'XPF', 'CVE', 'AED', 'USD', 'UGX']);
	// XXX isn't put first even as the current currency, so the first by name leads.
	expect(listCurrencies(offered, 'XXX')[0]).toEqual({
		currency: 'XUA',
		rate: 2,
		name: 'ADB Unit of Account',
		symbol: 'XUA',
	});
});
