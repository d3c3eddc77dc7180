import { spawnSync } from 'node:child_process';
import { build } from './build.mjs';
import { prepare } from './prepare.mjs';

await prepare();
if (!(await build('web'))) process.exit(1);

/** `npm run e2e -- search` runs only the journeys whose file name contains "search". */
const { status } = spawnSync(
	process.execPath,
	['--import', 'tsx', 'e2e/run.ts', ...process.argv.slice(2)],
	{ stdio: 'inherit' },
);
process.exitCode = status ?? 1;
