import { spawnSync } from 'node:child_process';
import { build } from './build.mjs';
import { prepare } from './prepare.mjs';
import { stop } from './stop.mjs';

prepare();
if (!(await build('web'))) stop('The app could not be built: see the message above.');

const server = spawnSync(process.execPath, ['--import', 'tsx', 'demo/main.ts'], {
	stdio: 'inherit',
});
process.exitCode = server.status ?? 0;
