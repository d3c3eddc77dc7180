import { seeded } from '../data/seeded';
import type { PlayedRound } from '../game/rounds';
import { isFromTheStart, newcomer, type Person, personOf } from './people';

/** What the demo remembers of one user. */
export interface Account extends Person {
	/** Empty for an anonymous user. */
	email: string;
	/** When absent, every password is accepted. */
	password?: string;
	/** The last code sent by e-mail, which the user types into the app. */
	activationCode?: string;
	recoveryCode?: string;
	/** A TikTok account linked by its name, and whether its profile has shown the code. */
	tikTokName?: { username: string; isVerified: boolean };
	/** The last round of the daily game that the user played. */
	playedRound?: PlayedRound;
	/** The new addresses requested for this account, and whether their owner has confirmed them. */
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

export const anonymousAccount = (): Account => ({
	...openAccount('', newcomer()),
	user: { pseudo: true },
});

/** Every address has an account that waits for its owner: testers needn't register first. */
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

/** Gives the account another address, or removes the account when `address` is empty. */
export function moveAccount(account: Account, address: string) {
	accounts.delete(account.email);
	account.email = written(address);
	account.user.email = account.email || null;
	if (account.email) accounts.set(account.email, account);
}

export const closeAccount = ({ email }: Account) => accounts.delete(email);
