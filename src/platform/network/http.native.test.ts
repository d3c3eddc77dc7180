/*
 * Runs the XMLHttpRequest transport against a real local server whose replies stay incomplete, and
 * checks that it rejects instead of resolving with the part that arrived.
 */
import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { http } from './http.native';

const server = createServer((request, reply) => {
	reply.setHeader('Access-Control-Allow-Origin', '*');
	// Announces 1000 bytes, but only 10 follow and the reply is never ended. The request therefore
	// stays open until it is broken or cancelled.
	reply.setHeader('Content-Length', 1000);
	reply.write('half of it');
	// On a busy machine, jsdom misses an end that comes right after the start.
	if (request.url === '/broken') setTimeout(() => reply.socket?.resetAndDestroy(), 500);
});
let origin = '';

beforeAll(async () => {
	// With port 0 the system picks a free one, which is known only once the server listens.
	await once(server.listen(0, '127.0.0.1'), 'listening');
	origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => {
	// `close` alone would wait for connections that are still open.
	server.closeAllConnections();
	server.close();
});

const request = { method: 'GET', headers: {} };

test('a partial reply is a failure, after a lost connection and after a cancellation', async () => {
	await expect(http.send(`${origin}/broken`, request)).rejects.toThrow(/^Network request failed$/);
	// jsdom logs the error as well.
	jest.mocked(console.error).mockClear();

	const cancellation = new AbortController();
	setTimeout(() => cancellation.abort(), 50);
	const { signal } = cancellation;
	await expect(http.send(`${origin}/slow`, { ...request, signal })).rejects.toMatchObject({
		name: 'AbortError',
		message: 'Aborted',
	});
	// The signal is already aborted, so this is rejected before a request is opened.
	await expect(http.send(origin, { ...request, signal })).rejects.toThrow(/^Aborted$/);
});
