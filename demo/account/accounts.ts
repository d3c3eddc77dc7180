import { seeded } from '../data/seeded';
import type { PlayedRound } from '../game/rounds';
import { isFromTheStart, newcomer, type Person, personOf } from './people';

/** What the demo remembers of one person. */
export interface Account extends Person {
	/** Empty for somebody who isn't signed in. */
	email: string;
	/** Where there is none, any signs in. */
	password?: string;
	/** What was sent by e-mail last, to be typed into the app. */
	activationCode?: string;
	recoveryCode?: string;
	/** A TikTok account that was linked by its name, and whether it has shown the code since. */
	tikTokName?: { username: string; isVerified: boolean };
	/** Of the daily game, the last one. */
	playedRound?: PlayedRound;
	/** Whether their owner has confirmed the other addresses that the account may move to. */
	otherAddresses: Map<string, boolean>;
}

const accounts = new Map<string, Account>();

const written = (email: string) => email.trim().toLowerCase();

const openAccount = (email: string, person: Person, password?: string): Account => ({
	...person,
	user: { user_id: seeded('user', email).whole(1e5, 1e6), email, pseudo: false, ...person.user },
	email,
	password,
	otherAddresses: new Map(),
});

/** Of somebody who isn't signed in. */
export const anonymousAccount = (): Account => ({
	...openAccount('', newcomer()),
	user: { pseudo: true },
});

/** Any address has an account that waits for its owner, so that nobody has to register before trying the rest. */
export function accountOf(address: string): Account {
	const email = written(address);
	const account = accounts.get(email) ?? openAccount(email, personOf(email));
	accounts.set(email, account);
	return account;
}

export const isTaken = (address: string) =>
	accounts.has(written(address)) || isFromTheStart(written(address));

export function register(address: string, password: string): Account {
	const email = written(address);
	const account = openAccount(email, newcomer(), password);
	accounts.set(email, account);
	return account;
}

/** Gives the account another address, or none. */
export function moveAccount(account: Account, address: string) {
	accounts.delete(account.email);
	account.email = written(address);
	account.user.email = account.email || null;
	if (account.email) accounts.set(account.email, account);
}

export const closeAccount = ({ email }: Account) => accounts.delete(email);
