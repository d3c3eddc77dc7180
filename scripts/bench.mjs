import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { build } from './build.mjs';
import { prepare } from './prepare.mjs';

prepare();
if (!(await build('web'))) process.exit(1);

/** Each `*.bench.ts` beside what it measures prints its own figures. */
const benches = readdirSync('src', { recursive: true })
	.filter((file) => file.endsWith('.bench.ts'))
	.map((file) => `src/${file}`);

for (const file of [
	...benches,
	'e2e/measureStart.ts',
	'e2e/measureDashboard.ts',
	'e2e/measureMap.ts',
]) {
	console.log(`\n${file}`);
	const { status } = spawnSync(process.execPath, ['--import', 'tsx', file], { stdio: 'inherit' });
	if (status !== 0) process.exitCode = 1;
}
