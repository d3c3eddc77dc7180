import { links } from './links';

test('a link into the app comes back to it, and one that would run a script is refused', async () => {
	const opened: string[] = [];
	const stop = links.onUrl((url) => opened.push(url));
	await links.open('tarvolin://flights/JFK');
	await links.open(`${location.origin}/hotels`);
	await links.open('https://partner.example/');
	stop();
	expect(opened).toEqual(['tarvolin://flights/JFK', `${location.origin}/hotels`]);
	await expect(links.open('javascript:alert(1)')).rejects.toThrow('No app opens javascript links.');
});
