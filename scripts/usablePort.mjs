import { once } from 'node:events';
import { createServer } from 'node:net';
import { stop } from './stop.mjs';

async function tryPort(port) {
	// Some systems let two programs use the same port, one on localhost and one on all addresses.
	for (const host of ['127.0.0.1', undefined]) {
		const server = createServer().listen({ port, host });
		await once(server, 'listening');
		server.close();
	}
}

/**
 * The port in PORT, or 4200. Ends the command if it, or one of the next ports needed, can't be
 * used.
 */
export async function usablePort(command, needed = 1) {
	const wanted = process.env.PORT || 4200;
	const first = Number(wanted);
	for (let index = 0; index < needed; index++) {
		const port = first + index;
		try {
			await tryPort(port);
		} catch (error) {
			stop(
				error.code === 'EADDRINUSE'
					? `Port ${port} is in use, perhaps by this command in another window.\nEnd that program, or choose another port:  PORT=${port + 2} ${command}`
					: `"${wanted}" can't be used as a port.\nChoose a number such as 4200:  PORT=4200 ${command}`,
			);
		}
	}
	return first;
}
