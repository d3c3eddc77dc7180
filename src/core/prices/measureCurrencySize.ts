import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { convertPrice } from './convertPrice';

/** Whether a price tile needs a smaller font (big) or must drop the cents (very big). */
export function measureCurrencySize(amount?: number | null) {
	const value = (amount ?? 0) * LocalDataStorage.getUserCurrency().currency_rate;
	const hasLongSign = convertPrice(0).length > 3;
	return {
		isBigNumber: value > (hasLongSign ? 10 : 1000),
		isVeryBigNumber: value > (hasLongSign ? 100 : 10_000),
	};
}
