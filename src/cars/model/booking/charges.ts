import { DateFormatter } from '@/core/dates/DateFormatter';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { RentalStop } from '../RentalLocation';
import type { Fee, RentalPrice } from './RentalPrice';

export interface CarCharges {
	/** `pay_now` is only known before the booking. */
	price: RentalPrice & { pay_now?: number };
	pickup: RentalStop;
	dropoff: RentalStop;
}

interface ChargeRow {
	name: 'rate' | 'extraHours' | 'fees' | 'dueNow' | 'dueAtPickUp';
	title: string;
	/** US dollars; absent if the price is unknown. */
	amount?: number;
}

const texts = LocalizedStrings.cars.booking.details;

const momentOf = ({ date, time }: RentalStop) => (date && time ? `${date}T${time}` : undefined);

/** Some contracts give one day for rentals of many days. */
function isIncorrectNumberOfDays(
	days: number | undefined,
	pickup: RentalStop,
	dropoff: RentalStop,
): boolean {
	const [start, end] = [pickup, dropoff].map(momentOf);
	return days === 1 && !!start && !!end && DateFormatter.daysBetween(start, end) > 1;
}

/** The rows of the price and when it is due. `write` formats an amount. */
export function chargeRows(
	{ price, pickup, dropoff }: CarCharges,
	hasDueNow: boolean,
	write: (amount: number) => string,
): ChargeRow[] {
	const { days, rate, extra_hours = 0, extra_hours_rate = 0, fees, pay_now, pay_later } = price;
	const rows: ChargeRow[] = [];
	if (rate !== undefined && days !== undefined) {
		const isOnePeriod = isIncorrectNumberOfDays(days, pickup, dropoff);
		const title = isOnePeriod ? texts.rate : texts.dailyRate(write(rate), days);
		rows.push({ name: 'rate', title, amount: rate * days });
	}
	if (extra_hours > 0) {
		const title = texts.rateHourly(write(extra_hours_rate), extra_hours);
		rows.push({ name: 'extraHours', title, amount: extra_hours_rate * extra_hours });
	}
	if (fees !== undefined) rows.push({ name: 'fees', title: texts.taxesAndFees, amount: fees });
	if (hasDueNow) rows.push({ name: 'dueNow', title: texts.dueNow, amount: pay_now });
	rows.push({ name: 'dueAtPickUp', title: texts.dueAtPickUp, amount: pay_later });
	return rows;
}

/** The individual fees and their sum; empty if they are unknown. */
export const feesWithTotal = ({ fees, fees_breakdown }: RentalPrice): readonly Fee[] =>
	fees_breakdown && fees
		? [...fees_breakdown, { title: texts.totalTaxesAndFees, total: fees }]
		: (fees_breakdown ?? []);
