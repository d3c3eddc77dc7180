/*
 * Builds the web app, then runs the benchmarks in src and three measurements from e2e one after
 * another, so that they don't compete for the processor.
 */
import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { build } from './build.mjs';
import { prepare } from './prepare.mjs';

await prepare();
if (!(await build('web'))) process.exit(1);

/** Benchmarks print their own results. */
const benches = readdirSync('src', { recursive: true })
	.filter((file) => file.endsWith('.bench.ts'))
	.map((file) => `src/${file}`);

function measure(file, ...modules) {
	console.log(`\n${file}`);
	const flags = ['tsx', ...modules].flatMap((module) => ['--import', module]);
	const { status } = spawnSync(process.execPath, [...flags, file], { stdio: 'inherit' });
	// A failed benchmark doesn't end the run, but makes the whole command fail.
	if (status !== 0) process.exitCode = 1;
}

for (const file of benches) measure(file, './test/withoutBrowser.mjs');
for (const subject of ['Start', 'Scrolling', 'Map']) measure(`e2e/measure${subject}.ts`);
