/*
 * Runs the type checks, linting, import rules and Jest as parallel processes, and the browser
 * tests beside them as soon as the web app is built. The output of each process is held back until
 * it ends, so that the steps don't mix on the screen. All steps add their results to one shared
 * total, which decides the exit code at the end.
 */
import { spawn } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { build } from './build.mjs';
import { prepare } from './prepare.mjs';

await prepare();

/**
 * Leaves some cores for the other steps, which finish long before these tests on small machines.
 */
const workers = Math.max(2, Math.round(availableParallelism() * 0.6));

/**
 * Commands hold the arguments for Node itself, so the steps need neither npm nor a shell.
 */
const bin = (name) => `node_modules/${name}`;
const types = (config) => [bin('typescript/bin/tsc'), '-p', config];

/** Steps without `tests` count as one test; `tests` finds the numbers in a test runner's output. */
const steps = [
	{ name: 'Types for the browser', command: types('tsconfig.json') },
	{ name: 'Types for iOS', command: types('tsconfig.ios.json') },
	{ name: 'Types for Android', command: types('tsconfig.android.json') },
	{ name: 'Style and common mistakes', command: [bin('@biomejs/biome/bin/biome'), 'check'] },
	{
		name: 'Who may import whom',
		command: [bin('dependency-cruiser/bin/dependency-cruise.mjs'), 'src', 'index.ts'],
	},
	{
		name: 'Unit and component tests',
		command: [bin('jest/bin/jest.js'), '--ci', `--maxWorkers=${workers}`],
		tests: { passed: /^Tests:.* (\d+) passed/m, failed: /^Tests:.* (\d+) failed/m },
	},
];

const journeys = {
	name: 'Browser tests',
	command: ['--import', 'tsx', 'e2e/run.ts'],
	tests: { passed: /^ℹ pass (\d+)/m, failed: /^ℹ fail (\d+)/m },
};

/** Jest lists passed files, and repeats every failure. */
const noise = /^PASS .*\n|^Summary of all failing tests[\s\S]*?(?=^Test Suites:)/gm;

/** The lines of passed steps that are shown. */
const news = /^(?:Second try of|Installing Chromium).*/gm;

const running = new Set();
const total = { passed: 0, failed: 0 };

function count({ tests }, succeeded, output) {
	// From "Tests: 1 failed, 41 passed, 42 total" this reads 1 and 41. A number that the output
	// doesn't mention counts as 0.
	const read = (pattern) => Number(pattern.exec(output)?.[1] ?? 0);
	const passed = tests ? read(tests.passed) : Number(succeeded);
	const failed = tests ? read(tests.failed) : Number(!succeeded);
	total.passed += passed;
	// A test file that fails to load has no failed tests to count.
	total.failed += succeeded ? failed : Math.max(failed, 1);
	return tests ? `, ${passed} passed` : '';
}

/**
 * The promise also resolves when a step fails, so that the others can still finish and be counted.
 */
const run = (step) =>
	new Promise((done) => {
		const started = Date.now();
		running.add(step.name);
		const child = spawn(process.execPath, step.command, {
			stdio: ['ignore', 'pipe', 'pipe'],
			env: { ...process.env, TARVOLIN_SECOND_TRY: 'yes' },
		});
		let output = '';
		for (const stream of [child.stdout, child.stderr]) {
			// Decoding in the stream keeps characters whole that are split between two chunks,
			// such as the ℹ in the patterns for the browser tests.
			stream.setEncoding('utf8').on('data', (text) => {
				output += text;
			});
		}
		// Unlike "exit", "close" comes after both streams have ended, so the output is complete.
		child.on('close', (code) => {
			running.delete(step.name);
			const passed = count(step, code === 0, output);
			const seconds = ((Date.now() - started) / 1000).toFixed(1);
			console.log(`${code === 0 ? '✓' : '✗'} ${step.name} (${seconds} s${passed})`);
			if (code !== 0) console.log(`\n${output.replace(noise, '').trim()}\n`);
			else for (const [line] of output.matchAll(news)) console.log(`  ${line}`);
			done();
		});
	});

const heartbeat = setInterval(
	() => console.log(`… ${[...running].join(', ').toLowerCase()} still running`),
	20_000,
);
async function walkJourneys() {
	if (await build('web')) return run(journeys);
	total.failed++;
	console.log(
		'✗ The app could not be built for the browser: see above. Its browser tests are left out.',
	);
}

await Promise.all([...steps.map(run), walkJourneys()]);
// An active interval would keep this process from ending.
clearInterval(heartbeat);

if (total.failed > 0) process.exitCode = 1;
console.log(`\n${total.passed} passed, ${total.failed} failed`);
