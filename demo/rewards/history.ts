import type { Account } from '../account/accounts';
import { inDays } from '../account/people';

interface Entry {
	date: string;
	dateFrom?: string | null;
	dateTo?: string | null;
	infoMain: string;
	infoSub?: string;
	cost?: string | null;
	/** US dollars; negative when spent. */
	credits: number[];
}

/** Bookings made through the links of a user who shares them everywhere. */
const earnings = (): Entry[] => [
	{
		date: inDays(-3),
		dateFrom: inDays(24),
		dateTo: inDays(31),
		infoMain: 'New York - Los Angeles',
		cost: '412.60',
		credits: [10.5],
	},
	{
		date: inDays(-12),
		dateFrom: inDays(-2),
		dateTo: inDays(5),
		infoMain: 'Hotel in Lisbon',
		cost: '1500.40',
		credits: [7.5, 2.5],
	},
	{
		date: inDays(-20),
		infoMain: 'Travel credit',
		infoSub: 'Spent on a flight to Chicago',
		cost: null,
		credits: [-35],
	},
	{
		date: inDays(-41),
		dateFrom: inDays(-30),
		dateTo: '',
		infoMain: 'Boston - Miami',
		cost: '89.00',
		credits: [2.25],
	},
	{
		date: inDays(-75),
		dateFrom: inDays(-60),
		dateTo: inDays(-56),
		infoMain: 'Hotel in Paris, with a view of the river and breakfast',
		cost: '999.99',
		credits: [24.5, -3],
	},
	{
		date: inDays(-130),
		dateFrom: inDays(-101),
		dateTo: inDays(-87),
		infoMain: 'San Francisco - Tokyo',
		cost: '2218.00',
		credits: [40.75],
	},
];

/** Users with few links have earned only from the latest booking. */
export const historyOf = ({ sharedOn }: Account): Entry[] =>
	earnings().slice(0, { 0: 0, 1: 1 }[sharedOn.length]);

/** US dollars for signing up. */
const welcome = 10;

const sumOf = (entries: readonly Entry[]) =>
	entries.reduce((total, { credits: [credit = 0] }) => total + credit, 0);

/**
 * Counts the first credits of each history entry. Credits can be spent a week after the journey.
 */
export function balanceOf(account: Account) {
	const history = historyOf(account);
	const earned = history.filter(({ credits: [credit = 0] }) => credit > 0);
	const locked = earned.filter(({ dateFrom, dateTo }) => (dateTo || dateFrom || '') > inDays(-7));
	return {
		available_balance: welcome + sumOf(history) - sumOf(locked),
		locked_balance: sumOf(locked),
		total_payout: welcome + sumOf(earned),
		credit_spent: sumOf(earned) - sumOf(history),
	};
}
