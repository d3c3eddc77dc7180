/*
 * Checks what the app announces when the session changes hands, and whether unanswered bookings
 * survive it. The real sign-in and sign-out code runs against a simulated `http.send`, whose reply
 * about the current user is taken from `answer`. Subscribers write each announcement to `heard`,
 * in the order in which it comes. The last test checks when open screens may load again after a
 * sign-out.
 */
import { Router } from '@/core/backend/Router';
import { subscribe } from '@/core/bus/bus';
import {
	EVENTS_AUTH_DID_CHANGE,
	EVENTS_CURRENCY_DID_CHANGE,
	EVENTS_SEARCH_TRACKED,
	EVENTS_USER_DID_LEAVE,
} from '@/core/constants/topics';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { User } from '@/core/user/User';
import { http } from '@/platform/network/http';
import { leaveSession, signOut } from './leaveSession';
import { signInWithEmail } from './signIn';

type Person = { user_id: number; email: string; activated: boolean };
const ann: Person = { user_id: 1, email: 'ann@example.com', activated: true };
const bob: Person = { user_id: 2, email: 'bob@example.com', activated: true };
const newcomer: Person = { user_id: 3, email: 'new@example.com', activated: false };

const known = (user: object) => ({ success: true, user });
const refusal = { success: false, message: "sessionId is required but it doesn't exist." };
const silence = null;

/** The backend's reply to `fetchUserInfo`; null stands for a lost connection. */
let answer: object | null = silence;

const heard: string[] = [];
const who = () => (User.isLoggedIn() ? (User.getEmail() ?? 'unknown') : 'none');
subscribe(EVENTS_USER_DID_LEAVE, ({ reason }) => heard.push(`${reason}, now ${who()}`));
subscribe(EVENTS_CURRENCY_DID_CHANGE, () => heard.push('currency'));
subscribe(EVENTS_SEARCH_TRACKED, () => heard.push('alerts'));
subscribe(EVENTS_AUTH_DID_CHANGE, () => heard.push(`login: ${who()}`));

/**
 * Returns a step to run later. The default reply about the user has no `user_id`. The case with
 * another tab passes the whole person instead, so that id 1 is followed by id 2.
 */
const signIn =
	({ email, activated }: Person, whoIsThere: object | null = known({ email, activated })) =>
	async () => {
		answer = whoIsThere;
		// Some cases expect the sign-in to be refused. Only the announcements count here, so the
		// rejection is ignored.
		await signInWithEmail({ email, password: 'secret' }).catch(() => {});
	};

/** Returning to the app loads the user again. */
const comeBack = (whoIsThere: object | null) => async () => {
	answer = whoIsThere;
	await User.fetchUserInfo();
};

beforeEach(async () => {
	Router.setUser(User);
	jest.spyOn(http, 'send').mockImplementation(async (url, { method, body = '' }) => {
		// Only the question who the user is gets `answer`. Other requests, such as a login or a
		// logout, get the reply to a successful login.
		const isQuestion = url.endsWith('user_info.php') && method === 'GET';
		if (isQuestion && !answer) throw new Error('Network request failed');
		// The form's body serves as the session's id, so different credentials give different
		// sessions. The newcomer's address contains "new", which makes that account the one yet to
		// be activated.
		const login = { success: true, sessionId: body, activated: !body.includes('new') };
		const text = JSON.stringify(isQuestion ? answer : login);
		return { status: 200, statusText: '', url, headers: new Headers(), text: async () => text };
	});
	User.logout();
	await LocalDataStorage.clearAllData();
});

/**
 * What is announced, in this order, when the data of the session is dropped.
 */
const forgotten = ['currency', 'alerts', 'login: none'];

// Each row has a name, the steps before, the change to test and the announcements expected from
// that change. A name that starts with "…" continues the one above it.
test.each([
	['a visitor signs in', [], signIn(ann), ['login: ann@example.com']],
	['a visitor leaves a new account without its code', [signIn(newcomer)], leaveSession, forgotten],
	['a user comes back to the app', [signIn(ann)], comeBack(known(ann)), []],
	['… without a connection', [signIn(ann)], comeBack(silence), []],
	[
		'… and is known only now',
		[signIn(ann, silence)],
		comeBack(known(ann)),
		['login: ann@example.com'],
	],
	['a user signs out', [signIn(ann)], signOut, ['signed-out, now none', ...forgotten]],
	[
		'another signs in over a user',
		[signIn(ann)],
		signIn(bob),
		['replaced, now none', ...forgotten, 'login: bob@example.com'],
	],
	[
		'a user signs in again without signing out',
		[signIn(ann)],
		signIn(ann),
		['expired, now none', ...forgotten, 'login: ann@example.com'],
	],
	[
		'… in another tab',
		[signIn(ann, known(ann))],
		comeBack(known(bob)),
		['replaced, now bob@example.com', 'currency', 'alerts', 'login: bob@example.com'],
	],
	['a session expires', [signIn(ann)], comeBack(refusal), ['expired, now none', ...forgotten]],
	[
		'… in favour of an anonymous one',
		[signIn(ann)],
		comeBack(known({ pseudo: true })),
		['expired, now none', ...forgotten],
	],
	[
		'the same account signs in again',
		[signIn(ann), comeBack(refusal)],
		signIn(ann),
		['login: ann@example.com'],
	],
	[
		'… without a word of who that is',
		[signIn(ann), comeBack(refusal)],
		signIn(ann, silence),
		['login: unknown'],
	],
	['… and is refused', [signIn(ann), comeBack(refusal)], signIn(ann, refusal), forgotten],
	[
		'another account signs in after an expired session',
		[signIn(ann), comeBack(refusal)],
		signIn(bob),
		['replaced, now bob@example.com', 'login: bob@example.com'],
	],
	[
		'an account has to be activated again',
		[signIn(ann)],
		comeBack(known({ ...ann, activated: false })),
		['expired, now none', 'login: none'],
	],
	[
		'… which its user gives up',
		[signIn(ann), comeBack(known({ ...ann, activated: false }))],
		leaveSession,
		['signed-out, now none', ...forgotten],
	],
])('%s', async (_, before, change, announced) => {
	// One after another, because each step builds on the session that the previous one left.
	for (const step of before) await step();
	// Drops what the preparation and `beforeEach` have announced.
	heard.length = 0;
	// Set after the preparation, which may itself sign a user out and remove it.
	LocalDataStorage.setUnansweredBookings({ cars: true });
	await change();
	expect(heard).toEqual(announced);
	// An expired session keeps the bookings for a user who may return: "expired, now none" expects
	// them to stay, "signed-out, now none" expects an empty object.
	const hasUserLeft = /signed-out|replaced/.test(announced.join());
	expect(LocalDataStorage.getUnansweredBookings()).toEqual(hasUserLeft ? {} : { cars: true });
	jest.mocked(console.warn).mockClear();
});

test('after a sign-out, open screens load again with the next session', async () => {
	await signIn(ann)();
	const send = jest.mocked(http.send).mockClear();
	const sent = () => send.mock.calls.map(([url]) => url.split('/').at(-1));
	// Calls the mock directly to get a complete login reply for later use. The next `mockClear`
	// forgets this call but keeps the implementation.
	const reply = await http.send('', { method: 'POST', headers: {} });
	let open = (_: typeof reply) => {};
	// Holds back the reply to the next request, which is the anonymous login, until `open` is
	// called with it.
	send.mockClear().mockReturnValueOnce(new Promise((resolve) => (open = resolve)));

	// Stands for an open screen, which asks for its data as soon as the login changes.
	const screen = subscribe(EVENTS_AUTH_DID_CHANGE, () => Router.request('USER_BOOKINGS'));
	// Resolves although the login is still pending, because `leaveSession` doesn't wait for it.
	await leaveSession();
	screen.cancel();
	// A timer runs after the pending promise callbacks, so a request that didn't wait for the
	// login would have been sent by now.
	await new Promise((resolve) => setTimeout(resolve));
	expect(sent()).toEqual(['login.php']);
	open(reply);
	await new Promise((resolve) => setTimeout(resolve));
	expect(sent()).toContain('bookings.php');
});
