/*
 * Checks that the time zone is renewed before a listener hears of a return, a link or a tapped
 * message. Each listener counts the offsets read since the last event and notes its own only if
 * they exceed what Hermes remembers.
 */
import * as notifications from 'expo-notifications';
import { AppState, Linking } from 'react-native';
import { links } from '../links/links';
import { appState } from './appState';
import { pushMessaging } from './pushMessaging';

/** Hermes remembers the offsets of so many periods. */
const MEMORY = 32;

test('whoever hears of a return, a link or a tapped message reads dates in the present time zone', () => {
	const tapped = jest.spyOn(notifications, 'addNotificationResponseReceivedListener');
	const reads = jest.spyOn(Date.prototype, 'getTimezoneOffset').mockClear();
	const heard: string[] = [];
	const hear = (what: string) => () => {
		// One renewal reads 66 years, 1971 to 2036, which is more than 32.
		if (reads.mock.calls.length > MEMORY) heard.push(what);
		// Makes the next event need a renewal of its own.
		reads.mockClear();
	};
	appState.subscribe(hear('return'));
	links.onUrl(hear('link'));
	pushMessaging.onNotificationOpened(hear('message'));

	// Keeps the order in which the listeners were added, so the renewal comes first.
	for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener('active');
	const url = 'tarvolin://cars';
	for (const [, listener] of jest.mocked(Linking.addEventListener).mock.calls) listener({ url });
	const request = { identifier: 'a', trigger: null, content: { data: { link: url } } };
	for (const [listener] of tapped.mock.calls) listener({ notification: { request } } as never);
	expect(heard).toEqual(['return', 'link', 'message']);
});
