import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { exact } from './exact';

export interface PriceFormatOptions {
	/** Show exactly two decimals instead of whole units. */
	showCents?: boolean;
	hideCurrency?: boolean;
	/** Show "+" before amounts above 0. */
	showPlusSign?: boolean;
	/** Only for whole units; cents are always rounded down. */
	roundingType?: 'floor' | 'ceil' | 'round';
	/** Shows the price before this saving: the sum of both amounts, each rounded as it is shown. */
	saving?: number;
}

/**
 * Formats an amount in US dollars in the user's currency. Components pass the rate and currency
 * from `useUserCurrencyContext`, so that they render again when the user changes it.
 */
export function convertPrice(
	amount: number | string | null | undefined,
	options: PriceFormatOptions = {},
	rate = LocalDataStorage.getUserCurrency().currency_rate,
	currency = LocalDataStorage.getUserCurrency().currency_code,
) {
	const dollars = typeof amount === 'string' ? Number.parseFloat(amount) : (amount ?? NaN);
	const { showCents = false, hideCurrency = false, showPlusSign, roundingType = 'floor' } = options;
	const round = (value: number) =>
		showCents ? cutToCents(value) : Math[roundingType](exact(value));
	const rounded = round(dollars * rate) + round((options.saving ?? 0) * rate);
	if (Number.isNaN(rounded)) return '';

	const text = formatter(showCents ? 2 : 0, hideCurrency ? undefined : currency).format(
		rounded === 0 ? 0 : rounded, // or a few cents owed would read "-$0"
	);
	return showPlusSign && rounded > 0 ? `+${text}` : text;
}

const cutToCents = (value: number) => Math.trunc(exact(value * 100, 2)) / 100;

const formatters = new Map<string, Pick<Intl.NumberFormat, 'format'>>();

/** Cached, since creating a formatter is slow and a list shows hundreds of prices. */
function formatter(digits: number, currency: string | undefined) {
	const locale = DeviceProfile.currentLocale;
	const key = `${locale} ${currency} ${digits}`;
	const known = formatters.get(key);
	if (known) return known;
	const isKnown = !!currency && /^[a-z]{3}$/i.test(currency);
	const numbers = new Intl.NumberFormat(locale, {
		...(isKnown && { style: 'currency', currency }),
		minimumFractionDigits: digits,
		maximumFractionDigits: digits,
	});
	// Replies may contain an invalid currency, for which `Intl.NumberFormat` throws.
	const made =
		isKnown || !currency
			? numbers
			: { format: (amount: number) => `${currency}\u00A0${numbers.format(amount)}` };
	formatters.set(key, made);
	return made;
}

/**
 * Whether a price tile needs a smaller font (big) or has to drop the cents (very big). Components
 * pass the currency from `useUserCurrencyContext`.
 */
export function measureCurrencySize(
	amount: number | null | undefined,
	{ currency_rate: rate, currency_code: currency } = LocalDataStorage.getUserCurrency(),
) {
	const value = (amount ?? 0) * rate;
	const hasLongSign = convertPrice(0, {}, rate, currency).length > 3;
	return {
		isBigNumber: value > (hasLongSign ? 10 : 1000),
		isVeryBigNumber: value > (hasLongSign ? 100 : 10_000),
	};
}
