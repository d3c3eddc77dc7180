import { spawn } from 'node:child_process';
import { once } from 'node:events';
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

/**
 * Compares npm's record of the installed packages with the lock file, which is much quicker than
 * running npm. Also checks the folders, since an interrupted install can leave the record without
 * them.
 */
function packagesAreInstalled() {
	const record = 'node_modules/.package-lock.json';
	if (!existsSync(record)) return false;
	const installed = readJSON(record).packages;
	return Object.entries(readJSON('package-lock.json').packages).every(
		([path, { version, optional, peer }]) =>
			path === '' || optional || peer || (installed[path]?.version === version && existsSync(path)),
	);
}

async function installPackages() {
	console.log('Installing packages (this takes a minute, and only when they change) …');
	const npm = spawn('npm', ['ci', '--no-audit', '--no-fund'], {
		stdio: 'inherit',
		shell: process.platform === 'win32',
	});
	// After a polite signal, npm continues for half a minute, and then deletes the folder that the
	// next start is filling.
	const end = () => {
		npm.kill('SIGKILL');
		process.exit(1);
	};
	const signals = ['SIGINT', 'SIGTERM', 'SIGHUP'];
	for (const signal of signals) process.on(signal, end);
	const [status] = await once(npm, 'close');
	for (const signal of signals) process.off(signal, end);
	if (status !== 0) {
		stop('npm could not install the packages: see its message above.\nIs this computer online?');
	}
}

/** Runs before every command. Until it is done, scripts can import only Node's own modules. */
export async function prepare() {
	process.chdir(fileURLToPath(new URL('..', import.meta.url)));
	process.env.EXPO_OFFLINE = '1';
	process.env.EXPO_NO_TELEMETRY = '1';
	checkNode();
	if (!packagesAreInstalled()) await installPackages();
}
