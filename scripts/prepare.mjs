import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { stop } from './stop.mjs';

const readJSON = (path) => JSON.parse(readFileSync(path, 'utf8'));

function checkNode() {
	const needed = readJSON('package.json').engines.node.replace('>=', '');
	const [wanted, found] = [needed, process.versions.node].map((version) =>
		version.split('.').map(Number),
	);
	const firstDifference = wanted.findIndex((part, index) => part !== found[index]);
	if (firstDifference >= 0 && found[firstDifference] < wanted[firstDifference]) {
		stop(
			`This needs Node.js ${needed} or later, and ${process.versions.node} is running.\nInstall a newer Node.js, then run the command again.`,
		);
	}
}

/** npm leaves a copy of what it installed: comparing it is far quicker than asking npm. */
function packagesAreInstalled() {
	const record = 'node_modules/.package-lock.json';
	if (!existsSync(record)) return false;
	const installed = readJSON(record).packages;
	return Object.entries(readJSON('package-lock.json').packages).every(
		([path, { version, optional, peer }]) =>
			path === '' || optional || peer || installed[path]?.version === version,
	);
}

/** What every command needs first; until this is done, scripts may use nothing but Node itself. */
export function prepare() {
	process.chdir(fileURLToPath(new URL('..', import.meta.url)));
	process.env.EXPO_OFFLINE = '1';
	process.env.EXPO_NO_TELEMETRY = '1';
	checkNode();
	if (packagesAreInstalled()) return;
	console.log('Installing packages (this takes a minute, and only when they change) …');
	const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund'], {
		stdio: 'inherit',
		shell: process.platform === 'win32',
	});
	if (status !== 0) {
		stop('npm could not install the packages: see its message above.\nIs this computer online?');
	}
}
