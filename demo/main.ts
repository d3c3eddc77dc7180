import { setTimeout as wait } from 'node:timers/promises';
import { site, siteWithApp } from './site';
import { startServer } from './startServer';

const port = Number(process.env.PORT ?? 4200);

/** Set by `npm run dev`, where Metro serves the app and forwards requests to this server. */
const front = process.env.TARVOLIN_ADDRESS;

const isReady = (address: string) =>
	fetch(`${address}/status`).then(
		({ ok }) => ok,
		() => false,
	);

async function start() {
	const { address } = await startServer(front ? site : siteWithApp('dist/web'), port);
	// Metro lists its keys when it starts: print the address after them, at the bottom.
	while (front && !(await isReady(front))) await wait(200);
	console.log(`
  Tarvolin is ready.

  On a phone, with a panel for what happens to one:  ${front ?? address}/panel/
  The app alone:                                     ${front ?? address}/

  Ctrl+C stops it.
`);
}

start();
