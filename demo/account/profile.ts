/*
 * Changes the profile and the newsletter choices of the session's account. A new e-mail address
 * takes two steps: verify mails a link and notes the address as pending, and save accepts the
 * address once the link was used. Both steps meet in the account's map of other addresses, where a
 * missing entry means never asked, false means mailed and true means verified.
 */
import { type Fields, list, record, text } from '../fields';
import type { Operations } from '../Operation';
import { type Account, isTaken, moveAccount } from './accounts';
import { sendMail } from './mailbox';

/**
 * False for a missing account, too, so callers can pass an optional session's account directly and
 * use it as present afterwards.
 */
const isKnown = (account: Account | undefined): account is Account =>
	account?.user.pseudo === false;

const isOwn = ({ email, otherAddresses }: Account, address: string) =>
	address === email || otherAddresses.get(address) === true;

/** Runs without a session: the mail may be opened on another device. */
function verify(account: Account, address: string) {
	const { otherAddresses } = account;
	if (isOwn(account, address)) return { success: true, sent: false, verified: true };
	if (isTaken(address)) return { success: true, sent: false, message: 'This address is in use.' };
	// A pending address gets no second mail; the app can tell from `sent`.
	if (otherAddresses.has(address)) return { success: true, sent: false };
	// Has to be noted as false before the mail goes out, as the action in the mail turns this same
	// entry to true.
	otherAddresses.set(address, false);
	sendMail({
		to: address,
		subject: 'Is this your address?',
		text: 'An account of Tarvolin is about to move to this address.',
		action: { title: 'Verify this address', run: () => otherAddresses.set(address, true) },
	});
	return { success: true, sent: true };
}

/**
 * A field that is undefined stays as it was, so the app can send just what changed. The address is
 * checked before anything is written: a refused one leaves the whole account untouched.
 */
function save(account: Account, { name, email, phone, address, password, airport }: Fields) {
	if (email !== undefined && text(email) && !isOwn(account, text(email))) {
		return { success: false, message: 'Verify the e-mail address first.' };
	}
	const { user } = account;
	if (email !== undefined) moveAccount(account, text(email));
	if (name !== undefined) {
		// The first word is the first name and the rest the last name: "Ann van Dyk" gives "Ann"
		// and "van Dyk", and "Ann" alone gives an empty last name.
		const [first, ...rest] = text(name).trim().split(/\s+/);
		Object.assign(user, { first_name: first, last_name: rest.join(' ') });
	}
	if (phone !== undefined) user.phone = text(phone) || null;
	if (address !== undefined) user.address = { formatted_address: text(address) };
	if (airport !== undefined) user.airport = text(airport);
	if (password !== undefined) account.password = text(password);
	return { success: true };
}

export const profileOperations: Operations = {
	'POST profile.php': ({ fields, session }) => {
		const account = session?.account;
		const email = text(fields.email);
		// Anonymous users have a home airport, too.
		if (account && text(fields.action) === 'save') return save(account, fields);
		// From here on anonymous accounts are turned away; only saving is open to them.
		if (!isKnown(account)) return { success: false, message: 'Nothing was saved.' };
		if (text(fields.action) === 'verifyEmail') return verify(account, email);
		return {
			success: true,
			query: email,
			verified: isOwn(account, email),
			available: email === account.email || !isTaken(email),
		};
	},

	'GET unsubscribe.php': ({ session }) => ({
		success: true,
		subscriptions: isKnown(session?.account) ? session.account.subscriptions : [],
	}),

	'POST unsubscribe.php': ({ fields, session }) => {
		for (const change of list(fields.subscriptions).map(record)) {
			const found = session?.account.subscriptions.find(({ key }) => key === text(change.key));
			if (!found) return { success: false, message: 'There is no such newsletter.' };
			found.isSubbed = text(change.value) === 'true';
		}
		return { success: true };
	},
};
