/*
 * Makes up the links that an account has shared and serves them sorted and in pages. Every request
 * builds all the links anew from the email and the index, and registers their short addresses in
 * `shortLinks` on the way. Sorting comes before cutting out the page, so it spans all pages.
 */
import type { Account } from '../account/accounts';
import { inDays } from '../account/people';
import { seeded } from '../data/seeded';
import { type Fields, number, text } from '../fields';
import { shortLinks } from '../pages';

const perPage = 10;

const cities: [name: string, code: string][] = [
	['Los Angeles', 'lax'],
	['Paris', 'par'],
	['Miami', 'mia'],
	['Tokyo', 'tyo'],
	['London', 'lon'],
	['Chicago', 'chi'],
	['Lisbon', 'lis'],
	['San Francisco', 'sfo'],
];

/** The first link opens the app itself, the second a flight that has already left. */
function sharedLink(index: number, { email }: Account, origin: string) {
	// The draws below share one generator, so adding or reordering them changes the values that
	// follow.
	const random = seeded('shared link', email, index);
	const [city, code] = random.pick(cities);
	// The negative value puts the second link's departure in the past, which marks it as expired.
	const days = index === 1 ? -4 : random.whole(5, 90);
	// Every third link, from index 0 on, is one way and has no return date.
	const [dateFrom, dateTo] = [inDays(days), index % 3 ? inDays(days + random.whole(2, 14)) : null];
	// The range holds exactly the numbers with five digits in base 36, "10000" to "zzzzz", so keys
	// have six characters.
	const key = `r${random.whole(36 ** 4, 36 ** 5 - 1).toString(36)}`;
	const path = index === 0 ? '' : ['flights/nyc', code, dateFrom, dateTo].filter(Boolean).join('/');
	shortLinks.set(key, `${origin}/${path}`);
	const clicks = random.whole(0, 60);
	const income = random.chance(0.6) ? random.whole(0, clicks * 150) / 100 : 0;
	return {
		link: {
			...(index === 0
				? { main: 'Tarvolin', sub: 'All flights and hotels', dateFrom: null, dateTo: null }
				: { main: `New York - ${city}`, sub: '', dateFrom, dateTo }),
			url: `${origin.replace(/^https?:\/\//, '')}/s/${key}`,
			expired: days < 0,
		},
		clicks,
		income,
		conversion: clicks > 0 ? income / clicks : 0,
	};
}

const orders = { numClicks: 'clicks', earnings: 'income', earningsPerClick: 'conversion' } as const;

/** A page of the account's shared links; active users have three pages. */
export function pageOfLinks(account: Account, origin: string, fields: Fields) {
	// Four links fill one page; 24 make pages of 10, 10 and 4.
	const count = { 0: 0, 1: 4 }[account.sharedOn.length] ?? 24;
	const links = Array.from({ length: count }, (_, index) => sharedLink(index, account, origin));
	const by = Object.entries(orders).find(([name]) => name === text(fields.linksSortBy))?.[1];
	const direction = text(fields.linksSortAsc) === 'true' ? 1 : -1;
	// Highest first unless ascending order is asked for; an unknown sort name keeps the order of
	// creation.
	if (by) links.sort((one, other) => (one[by] - other[by]) * direction);
	const pageNum = number(fields.linksPageNum, 1);
	return {
		data: links.slice((pageNum - 1) * perPage, pageNum * perPage),
		numPages: Math.ceil(count / perPage),
		pageNum,
	};
}
