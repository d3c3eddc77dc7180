/*
 * Plays the creator programme, in which views of linked videos earn credits. An account gets
 * linked either by signing in, through `GET tiktok.php`, or by giving a username, asking for a
 * code and then verifying it. Both ways write to `tikTokName` and `is_tiktok_linked` on the
 * account, and `GET sponsored.php` derives its whole reply from these two.
 */
import type { Account } from '../account/accounts';
import { seeded } from '../data/seeded';
import { text } from '../fields';
import type { Operations } from '../Operation';
import { creators } from './creators';

/**
 * Must stay in ascending order, as `findLast` takes the last tier that the views reach: 30,400
 * views reach 10,000 but not 50,000, and earn 40 credits.
 */
const tiers = [
	{ tier: 1, credits: 25 },
	{ tier: 10_000, credits: 40 },
	{ tier: 50_000, credits: 100 },
	{ tier: 250_000, credits: 300 },
	{ tier: 1_000_000, credits: 1200 },
	{ tier: 4_000_000, credits: 5000 },
];

/** Some videos count, some don't or not yet, and the last one has no details. */
const videos = (origin: string, views: number) => {
	// `more` is spread last so that it can replace the fields above, as the empty link of video 5
	// does.
	const video = (number: number, city: string, share: number, more: object) => ({
		link: `${origin}/partner/TikTok/video/${number}`,
		thumbnail: `${origin}/cities/${city}.jpg`,
		views: Math.round(views * share),
		...more,
	});
	// With 30,400 views, the first two videos get 21,280 and 9,120. Only these are valid, so the
	// summary counts 2 posts.
	return [
		video(1, 'lis', 0.7, { valid: true }),
		video(2, 'tyo', 0.3, { valid: true, reason: 'Counted by hand.' }),
		video(3, 'rio', 0.05, { reason: 'We look at new videos within two days.' }),
		video(4, 'par', 0.2, { valid: false, reason: 'The hashtag #tarvolinpartner is missing.' }),
		video(5, 'nyc', 0, { valid: false, link: '' }),
		{ link: `${origin}/partner/TikTok/video/6`, views: null },
	];
};

/**
 * A missing account or flag counts as signed out. As a type guard, it lets callers use
 * `session.account` without further checks.
 */
const isSignedIn = (account?: Account): account is Account => account?.user.pseudo === false;

const signInFirst = { success: false, reason: 'Please sign in first.' };

const symbols = ['🦊', '🍋', '🌵', '🎈', '🐳', '🍩', '🚀', '🌈'];

/** The same symbol may occur twice. */
const codeOf = (username: string) => {
	// Seeded by the name alone, so the code needn't be stored.
	const random = seeded('tiktok', username);
	return Array.from({ length: 5 }, () => random.pick(symbols)).join('');
};

export const creatorOperations: Operations = {
	'GET sponsored.php': ({ session, context }) => {
		const account = session?.account;
		const isLinked = account?.user.is_tiktok_linked === true;
		const name = account?.tikTokName;
		// A name is enough to see the summary, even before it is verified.
		if (!isLinked && !name) return { success: true, tiers, tiktok: { sso: false } };
		// Accounts linked by signing in have no name here, and share the default with names that
		// aren't listed.
		const { views } = creators[name?.username ?? ''] ?? { views: 30_400 };
		const posts = views > 0 ? videos(new URL(context.req.url).origin, views) : [];
		return {
			success: true,
			summary: {
				views,
				posts: posts.filter((post) => 'valid' in post && post.valid).length,
				credits: tiers.findLast(({ tier }) => tier <= views)?.credits ?? 0,
				last_updated: 2 * 60 * 60,
			},
			tiers,
			tiktok: { sso: isLinked && !name },
			posts,
		};
	},

	'GET tiktok.php': ({ fields, session }) => {
		if (!isSignedIn(session?.account)) return signInFirst;
		if (!text(fields.code) || !text(fields.code_verifier)) return { success: false };
		// Without a name, `GET sponsored.php` reports `sso` as true; a name left from the other
		// way would prevent that.
		session.account.tikTokName = undefined;
		session.account.user.is_tiktok_linked = true;
		return { success: true };
	},

	'GET tiktok_fallback.php': ({ session }) => ({
		success: true,
		username: session?.account.tikTokName?.username,
		verified: session?.account.tikTokName?.isVerified ?? false,
	}),

	'POST tiktok_fallback.php': ({ fields, session }) => {
		if (!isSignedIn(session?.account)) return signInFirst;
		const username = text(fields.username);
		if (username === 'taken') return { success: false, reason: `${username} is linked already.` };
		// Replaces any earlier name, so a new one has to be verified again.
		session.account.tikTokName = { username, isVerified: false };
		return { success: true };
	},

	'GET tiktok_fallback_verify.php': ({ session }) => {
		const { username } = session?.account.tikTokName ?? {};
		return username
			? { success: true, code: codeOf(username) }
			: { success: false, reason: 'Please link an account first.' };
	},

	/** The name decides the result: the demo can't look at real profiles. */
	'POST tiktok_fallback_verify.php': ({ session }) => {
		const { tikTokName: name, user } = session?.account ?? {};
		if (!name || !user) return { success: false };
		if (name.username === 'forgetful') {
			return { success: false, reason: 'The code is not in your bio yet.' };
		}
		// Changes the account's own object. The name stays, which keeps `sso` false.
		name.isVerified = true;
		user.is_tiktok_linked = true;
		return { success: true };
	},
};
