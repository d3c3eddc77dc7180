/*
 * Reports made-up clicks and income per day for a signed-in account, either one kind for the dates
 * asked for or an overview of the last days with totals. Days are strings such as "2024-03-01",
 * and `daysBetween` makes every list of them. Amounts are seeded by email and date, so that charts
 * and totals agree on a day.
 */
import type { Account } from '../account/accounts';
import type { SharingPlace } from '../account/people';
import { drifting, seeded } from '../data/seeded';
import { number, text } from '../fields';
import type { Operation } from '../Operation';
import { pageOfLinks } from './sharedLinks';

/**
 * Milliseconds.
 */
const DAY = 86_400_000;

const isoDay = (time: number) => new Date(time).toISOString().slice(0, 10);

/** Days since the account shared its first link. */
const daysOfSharing = 74;

const clicksOn = ({ email }: Account, place: SharingPlace, date: string) =>
	Math.round(drifting(date, 0, place === 'other' ? 5 : 9, 'clicks', email, place)) +
	seeded('clicks', email, place, date).whole(0, 2);

/** US dollars; undefined for days without a booking. */
function incomeOn({ email, sharedOn }: Account, date: string) {
	// Each day has its own seed, so its amount doesn't depend on the range asked for.
	const random = seeded('income', email, date);
	return sharedOn.length > 0 && random.chance(0.7) ? random.whole(40, 2800) / 100 : null;
}

const income = (account: Account, days: readonly string[]) =>
	days.map((date) => ({ date, amount: incomeOn(account, date) }));

/** Leaves out places where nothing was shared. */
const clicks = (account: Account, days: readonly string[]) =>
	Object.fromEntries(
		account.sharedOn.map((place) => [
			place,
			{ data: days.map((date) => ({ date, count: clicksOn(account, place, date) })) },
		]),
	);

const total = (points: readonly { amount: number | null }[]) =>
	points.reduce((sum, { amount }) => sum + (amount ?? 0), 0);

/** Clicks and income from the account's links, by day in the phone's time zone. */
export const statistics: Operation = ({ fields, session, context }) => {
	const account = session?.account;
	if (account?.user.pseudo !== false) return { success: false, message: 'Please sign in first.' };
	// `tz` is in minutes, positive west of Greenwich. The shifted time gives the local date when
	// formatted as UTC: with 300, 02:00 UTC becomes 21:00 on the day before.
	const now = Date.now() - number(fields.tz) * 60_000;
	const dayAgo = (days: number) => isoDay(now - days * DAY);
	const daysBetween = (first: string, last: string) => {
		// Earlier dates are cut off at the start of sharing.
		const start = Math.max(Date.parse(first), Date.parse(dayAgo(daysOfSharing)));
		// Both ends count: 1 to 3 March is two days apart, plus one makes 3. A last day in the
		// future ends today.
		const count = Math.floor((Math.min(Date.parse(last), now) - start) / DAY) + 1;
		// A range that ends before it starts gives no days; neither do unreadable dates, whose NaN
		// counts as length 0.
		return Array.from({ length: Math.max(0, count) }, (_, index) => isoDay(start + index * DAY));
	};
	// Today is included, so 7 days start 6 days ago.
	const lastDays = (count: number) => daysBetween(dayAgo(count - 1), dayAgo(0));
	const asked = () => daysBetween(text(fields.startDate), text(fields.endDate));
	// Kept as a function because it also registers short links, which requests for income or
	// clicks needn't do.
	const links = () => pageOfLinks(account, new URL(context.req.url).origin, fields);

	switch (text(fields.type)) {
		case 'income':
			return { success: true, income: income(account, asked()) };
		case 'clicks':
			return { success: true, clicks: clicks(account, asked()) };
		case 'links':
			return { success: true, links: links() };
		default: {
			const incomeOf = (count: number) => total(income(account, lastDays(count)));
			return {
				success: true,
				income: income(account, lastDays(7)),
				clicks: clicks(account, lastDays(7)),
				summary: { income: { today: incomeOf(1), week: incomeOf(7), month: incomeOf(30) } },
				links: links(),
			};
		}
	}
};
