/*
 * Starts a web server for an app and returns a promise of its address and a function to close it.
 */
import type { AddressInfo } from 'node:net';
import { serve } from '@hono/node-server';
import type { Hono } from 'hono';

/** Listens on this machine only. Port 0 picks a free one. */
export function startServer(app: Hono, port: number) {
	return new Promise<{ address: string; close: () => void }>((resolve, reject) => {
		const hostname = '127.0.0.1';
		// Resolves only once the server listens, when the port that was picked is known.
		const server = serve({ fetch: app.fetch, hostname, port }, (info: AddressInfo) =>
			resolve({ address: `http://${hostname}:${info.port}`, close: () => server.close() }),
		);
		// Reports a failed start, such as a port in use.
		server.on('error', reject);
	});
}
