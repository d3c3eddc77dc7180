import { listCurrencies } from './currencies';

test('currencies stand in the order of their names, behind the one in use', () => {
	const codes = ['UGX', 'USD', 'CVE', 'XPF', 'XXX', 'AFN', 'XUA', 'EUR', 'AED'];
	const offered = codes.map((currency) => ({ currency, rate: 2 }));
	const list = listCurrencies(offered, 'EUR').map(({ currency }) => currency);
	expect(list).toEqual(['EUR', 'XUA', 'AFN', 'XPF', 'CVE', 'AED', 'USD', 'UGX']);
	expect(listCurrencies(offered, 'XXX')[0]).toEqual({
		currency: 'XUA',
		rate: 2,
		name: 'ADB Unit of Account',
		symbol: 'XUA',
	});
});
