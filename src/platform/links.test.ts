/*
 * Checks that a link with the app's scheme comes back to the listener, that a web link does not,
 * and that a script link rejects.
 */
import { links } from './links';

test('links with the app’s scheme return to it, and script links are refused', async () => {
	const opened: string[] = [];
	const stop = links.onUrl((url) => opened.push(url));
	await links.open('tarvolin://flights/JFK');
	await links.open('https://partner.example/');
	stop();
	expect(opened).toEqual(['tarvolin://flights/JFK']);
	await expect(links.open('javascript:alert(1)')).rejects.toThrow('No app opens javascript links.');
});
