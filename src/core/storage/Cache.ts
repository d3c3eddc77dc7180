import { reportError } from '@/core/errors';
import { asyncStore } from '@/platform/storage/asyncStore';

/** Distinguishes cache entries from settings, which are in the same store. */
export const CACHE_PREFIX = 'CACHE_';

const KEY = `${CACHE_PREFIX}EXPIRIES`;

/** Expiry time of each entry by key, in the order in which they were written. */
type CacheExpiries = Map<string, number>;

async function readExpiries(): Promise<CacheExpiries> {
	const text = await asyncStore.getItem(KEY);
	try {
		return new Map(JSON.parse(text ?? '[]'));
	} catch {
		return new Map();
	}
}

const writeExpiries = (expiries: CacheExpiries) =>
	asyncStore.setItem(KEY, JSON.stringify([...expiries]));

/** In seconds, like all lifetimes here. */
const HOUR = 3600;
const LIMIT = 1000;

const memory = new Map<string, string>();
let expiries: CacheExpiries | undefined;
let lastStep: Promise<unknown> = Promise.resolve();

/** Runs one step after another, so that a removal can't overtake the write before it. */
function inTurn<Result>(step: (expiries: CacheExpiries) => Promise<Result>): Promise<Result> {
	const result = lastStep.then(async () => {
		expiries ??= await readExpiries();
		return step(expiries);
	});
	lastStep = result.catch(() => {});
	return result;
}

const keyOf = (space: string, id: string) => `${CACHE_PREFIX}${space}:${id}`;
const isOver = (expiresAt: number) => Date.now() > expiresAt;

async function remove(key: string, expiries: CacheExpiries) {
	memory.delete(key);
	expiries.delete(key);
	await asyncStore.removeItem(key);
}

async function makeRoom(expiries: CacheExpiries) {
	const surplus = expiries.size - LIMIT;
	const leaving = [...expiries].filter(
		([, expiresAt], index) => index < surplus || isOver(expiresAt),
	);
	await Promise.all(leaving.map(([key]) => remove(key, expiries)));
}

/** Texts that can be fetched again. They survive a restart. */
export const Cache = {
	HOUR,

	/** Not awaited. If writing fails, the earlier entry stays. */
	set(space: string, id: string, text: string, seconds = 24 * HOUR) {
		const key = keyOf(space, id);
		const expiresAt = Date.now() + seconds * 1000;
		inTurn(async (expiries) => {
			await asyncStore.setItem(key, text);
			memory.set(key, text);
			expiries.delete(key);
			expiries.set(key, expiresAt);
			await makeRoom(expiries);
			await writeExpiries(expiries);
		}).catch(() => {});
	},

	/** null when there is no entry or it has expired. Never throws. */
	async get(space: string, id: string): Promise<string | null> {
		const key = keyOf(space, id);
		try {
			return await inTurn(async (expiries) => {
				if (isOver(expiries.get(key) ?? 0)) return null;
				const text = memory.get(key) ?? (await asyncStore.getItem(key));
				if (text !== null) memory.set(key, text);
				return text;
			});
		} catch (error) {
			reportError('Cache.get', error);
			return null;
		}
	},

	clear: (space: string, id: string) =>
		inTurn(async (expiries) => {
			await remove(keyOf(space, id), expiries);
			await writeExpiries(expiries);
		}),
};
