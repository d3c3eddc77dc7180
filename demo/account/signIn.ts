/*
 * Opens, proves, switches and ends sessions. A password or a token leads to an account; signIn
 * then takes over anonymous bookings, mails an activation code if one is needed and starts the
 * session. A mailed code stays on the account until it is matched and is then cleared, so it works
 * once. Recovery and activation work on the session that is already there, and recovery puts
 * another account into it.
 */
import { rates } from '../data/currencies';
import { seeded } from '../data/seeded';
import { type Fields, text } from '../fields';
import type { Call, Operations } from '../Operation';
import { endSession, endSessionsOf, type Session, startSession } from '../sessions';
import { type Account, accountOf, closeAccount, isTaken, register } from './accounts';
import { sendMail } from './mailbox';

const unknownSession = { success: false, message: 'Unknown session' };

/** The account for each token of another sign-in service. */
const comingFrom: Readonly<Record<string, string>> = {
	fb_auth_token: 'facebook@example.com',
	fb_access_token: 'facebook@example.com',
	apple_access_token: 'private@example.com',
	g_access_token: 'google@example.com',
	tiktok_auth_code: 'tiktok@example.com',
};

/**
 * Strictly true, so an account whose flag is still undefined counts as inactive.
 */
const isActive = ({ user }: Account) => user.activated === true;

/** Depends on the code before, so that a new request gives a new code. */
const newCode = ({ email, codeLength }: Account, before = '') =>
	String(seeded('code', email, before).whole(10 ** (codeLength - 1), 10 ** codeLength - 1));

/**
 * Shared by the typed code and the button in the mail. Clearing the code makes a second try with
 * it fail.
 */
function activate(account: Account) {
	account.activationCode = undefined;
	account.user.activated = true;
}

/**
 * The code before goes into the new one and is then overwritten, so only the latest mail holds a
 * code that `POST activate.php` accepts.
 */
function sendActivationCode(account: Account) {
	const code = newCode(account, account.activationCode);
	account.activationCode = code;
	sendMail({
		to: account.email,
		subject: 'Activate your account',
		text: 'Welcome! Type this code into the app, or use one of the buttons.',
		code,
		appLink: `tarvolin://activate/${code}`,
		action: { title: 'Activate in the browser', run: () => activate(account) },
	});
}

function sendRecoveryCode(account: Account) {
	// Stored before the mail is written, because the mail reads it from the account.
	account.recoveryCode = newCode(account, account.recoveryCode);
	sendMail({
		to: account.email,
		subject: 'Back into your account',
		text: 'Somebody, perhaps you, has forgotten the password. This code opens the account.',
		code: account.recoveryCode,
	});
}

/** Moves the bookings of the anonymous session to the account that signs in. */
function takeBookings(account: Account, session?: Session) {
	// Only an anonymous session, whose account has no address, gives its bookings away. They go in
	// front, and `splice(0)` empties the old list, so a booking is never in both: [A, B] joining
	// [C] gives [A, B, C] and [].
	if (session && !session.account.email) {
		account.bookings.unshift(...session.account.bookings.splice(0));
	}
}

function signIn(account: Account, { context, session }: Call) {
	takeBookings(account, session);
	// Signing in again while a code is pending sends no further mail, so the code from the first
	// mail stays valid.
	if (!isActive(account) && !account.activationCode) sendActivationCode(account);
	const currency = String(account.user.currency_code);
	return {
		success: true,
		sessionId: startSession(context, account.email)?.id,
		activated: isActive(account),
		currency_code: currency,
		currency_rate: rates[currency],
	};
}

/** The account that the password or token proves to be the user's. */
function ownAccount(fields: Fields): Account | undefined {
	// The first token name with a value decides, before the e-mail address and password are looked
	// at. The empty array stands in when no token was sent and leaves the address undefined.
	const [, address] = Object.entries(comingFrom).find(([token]) => text(fields[token])) ?? [];
	if (address) return accountOf(address);
	const [email, password] = [text(fields.id), text(fields.password)];
	if (!email || password.length < 5) return undefined;
	const account = accountOf(email);
	return (account.password ?? password) === password ? account : undefined;
}

export const signInOperations: Operations = {
	/** Without fields, starts the anonymous session that the app requests at its first start. */
	'POST login.php': (call) => {
		const { fields, context } = call;
		// Any field at all, even an empty one, makes this an attempt to sign in instead of an
		// anonymous start.
		if (Object.keys(fields).length === 0) {
			return { success: true, sessionId: startSession(context)?.id };
		}
		const account = ownAccount(fields);
		return account
			? signIn(account, call)
			: { success: false, message: 'The e-mail address or the password is wrong.' };
	},

	'POST register.php': (call) => {
		const { fields } = call;
		const email = text(fields.id);
		// A new account goes through signIn as well, so it keeps the bookings made before
		// registering and gets its activation mail there.
		return isTaken(email)
			? { success: false, message: `There is already an account for ${email}.` }
			: signIn(register(email, text(fields.password)), call);
	},

	/** Sends a code, or checks one and signs the session in. */
	'POST account_recovery.php': ({ fields, session }) => {
		const email = text(fields.userString);
		if (!session || !email.includes('@')) return { success: false, message: 'Who are you?' };
		const account = accountOf(email);
		// Anything but "reset" asks for a code. The app learns the code's length from the answer
		// and comes back with "reset" and the code.
		if (text(fields.action) !== 'reset') {
			sendRecoveryCode(account);
			return { success: true, code_length: account.codeLength };
		}
		// Without a pending code nothing can match, so an empty code is refused as well.
		if (!account.recoveryCode || text(fields.code) !== account.recoveryCode) {
			return { success: false, message: 'Wrong code' };
		}
		account.recoveryCode = undefined;
		// Reading the mail proves that the user owns the address.
		account.user.activated = true;
		// Must come before the session changes its account: afterwards the session would no longer
		// point to the anonymous bookings, and they would be left behind.
		takeBookings(account, session);
		session.account = account;
		return { success: true };
	},

	'POST activate.php': ({ fields, session }) => {
		if (!session) return unknownSession;
		const { account } = session;
		if (!account.activationCode || text(fields.activationCode) !== account.activationCode) {
			return { success: false, message: 'This code is wrong or too old.' };
		}
		activate(account);
		return { success: true };
	},

	'GET activate.php': ({ session }) => {
		if (!session) return unknownSession;
		// Each call replaces the pending code, unlike signIn, which leaves it alone.
		sendActivationCode(session.account);
		return { success: true, code_length: session.account.codeLength };
	},

	'POST logout.php': ({ session, context }) => {
		// Signing out without a session counts as success, so repeating it does no harm.
		if (session) endSession(context, session);
		return { success: true };
	},

	'POST delete_account.php': ({ fields, session }) => {
		// An anonymous account has no address and can't be deleted. The confirmation must match to
		// the letter.
		if (!session?.account.email || text(fields.confirmation) !== 'delete my account') {
			return { success: false, message: 'The account was not deleted.' };
		}
		closeAccount(session.account);
		endSessionsOf(session.account);
		return { success: true };
	},
};
