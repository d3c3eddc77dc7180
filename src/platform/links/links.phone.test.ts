/*
 * Feeds the same two addresses to `links` as launch link and as later link, and expects only the
 * flight to get through either way.
 */
import { Linking } from 'react-native';
import { links } from './links';

test('the address that starts a development build is ignored', async () => {
	const start = 'tarvolin://expo-development-client/?url=http%3A%2F%2F10.0.0.2%3A4200';
	const flight = 'tarvolin://flights/JFK';
	const opened: string[] = [];
	links.onUrl((url) => opened.push(url));
	// `addEventListener` is a mock here, so the handler that `onUrl` registered is taken from its
	// last call and run by hand.
	const [, open] = jest.mocked(Linking.addEventListener).mock.lastCall ?? [];
	for (const url of [start, flight]) {
		jest.mocked(Linking.getInitialURL).mockResolvedValueOnce(url);
		expect(await links.getInitialUrl()).toBe(url === start ? null : url);
		open?.({ url });
	}
	expect(opened).toEqual([flight]);
});
