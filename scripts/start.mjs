/*
 * Builds the web app unless it is current, then runs demo/main.ts until it ends.
 */
import { spawnSync } from 'node:child_process';
import { build } from './build.mjs';
import { prepare } from './prepare.mjs';
import { stop } from './stop.mjs';
import { usablePort } from './usablePort.mjs';

await prepare();
const port = await usablePort('npm start');
if (!(await build('web'))) stop('The app could not be built: see the message above.');

const server = spawnSync(process.execPath, ['--import', 'tsx', 'demo/main.ts'], {
	stdio: 'inherit',
	env: { ...process.env, PORT: port },
});
// The status is null if a signal ended the server, which counts as success.
process.exitCode = server.status ?? 0;
