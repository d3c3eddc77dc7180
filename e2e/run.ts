import { spawn, spawnSync } from 'node:child_process';
import { mkdirSync, readdirSync } from 'node:fs';
import { siteWithApp } from '../demo/site';
import { startServer } from '../demo/startServer';
import { findChromium, isDebian } from './findChromium';

/** Tests that start together wait for each other's installation, and none waits for ever. */
const install = `timeout 10m flock /var/lib/apt sh -c '
	apt-get update -qq
	DEBIAN_FRONTEND=noninteractive apt-get install -qq --no-install-recommends chromium
'`;

/** Installs Chromium on Debian if there is no browser. Never asks for a password. */
function provideChromium() {
	try {
		findChromium();
	} catch (error) {
		if (!isDebian()) throw error;
		console.log('Installing Chromium …');
		const asRoot = process.getuid?.() === 0 ? install : `sudo -n ${install}`;
		spawnSync(asRoot, { shell: true, stdio: ['ignore', 'ignore', 'inherit'] });
		findChromium();
	}
}

/** Runs journeys in parallel against one server: those whose file name contains all the words. */
async function run(words: string[]) {
	provideChromium();
	mkdirSync('e2e/out', { recursive: true });
	const all = readdirSync('e2e').filter((file) => file.endsWith('.e2e.ts'));
	const files = all
		.filter((file) => words.every((word) => file.includes(word)))
		.map((file) => `e2e/${file}`);
	if (files.length === 0) {
		// Without files, Node's test runner would search for tests itself.
		const names = all.map((file) => file.replace('.e2e.ts', '')).join(', ');
		throw new Error(`No browser test is named "${words.join(' ')}". There are: ${names}`);
	}
	const { address } = await startServer(siteWithApp('dist/web'), 0);
	const flags = ['--import', 'tsx', '--test', '--test-concurrency=4', '--test-reporter=spec'];
	spawn(process.execPath, [...flags, ...files], {
		stdio: 'inherit',
		env: { ...process.env, TARVOLIN_ADDRESS: address },
	}).on('exit', (code) => process.exit(code ?? 1));
}

run(process.argv.slice(2)).catch((error: Error) => {
	console.error(error.message);
	process.exit(1);
});
