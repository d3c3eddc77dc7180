/*
 * Exports the app into dist/web or dist/phones with Expo's command line, and skips this while a
 * hash of the sources and settings equals the one saved beside the folder. An export goes into a
 * separate folder named after this process. Only a successful one replaces the last build, and its
 * hash is saved after that.
 */
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const targets = {
	web: { platforms: ['web'], title: 'the browser' },
	phones: { platforms: ['android', 'ios'], title: 'Android and iOS' },
};
const folders = ['src', 'img', 'public'];
const files = [
	'index.ts',
	'app.config.ts',
	'babel.config.js',
	'metro.config.js',
	'scripts/startScript.js',
	'package-lock.json',
	'tsconfig.json',
	'tsconfig.base.json',
];

const filesIn = (folder) =>
	readdirSync(folder, { recursive: true, withFileTypes: true })
		.filter((entry) => entry.isFile() && !/\.(test|bench)\.tsx?$/.test(entry.name))
		.map((entry) => join(entry.parentPath, entry.name));

function fingerprint() {
	const hash = createHash('sha1');
	for (const file of [...folders.filter(existsSync).flatMap(filesIn), ...files]) {
		// The path is hashed too, so renaming a file also causes a build.
		hash.update(`${file}\n`).update(readFileSync(file));
	}
	for (const [name, value] of Object.entries(process.env)) {
		if (/^(TARVOLIN|EXPO_PUBLIC)_/.test(name)) hash.update(`${name}=${value}`);
	}
	return hash.digest('hex');
}

const isRunning = (pid) => {
	try {
		// Signal 0 sends nothing and only tests whether the process exists; EPERM means that it
		// belongs to another user.
		return process.kill(pid, 0);
	} catch (error) {
		return error.code === 'EPERM';
	}
};

/** Interrupted builds leave their folders, which end in the number of the process. */
function removeLeftovers() {
	for (const name of existsSync('dist') ? readdirSync('dist') : []) {
		// Gives 4711 for web-4711, and undefined for web or web.sources, which stay.
		const [, pid] = /^(?:web|phones)-(\d+)$/.exec(name) ?? [];
		if (pid && !isRunning(Number(pid))) rmSync(`dist/${name}`, { recursive: true, force: true });
	}
}

/** Builds dist/TARGET unless it is up to date. Returns whether there is a build. */
export async function build(target) {
	const { platforms, title } = targets[target];
	const folder = `dist/${target}`;
	const record = `${folder}.sources`;
	// Taken before the export, so that a source edited meanwhile makes the next call build again.
	const current = fingerprint();
	// A process that ended between removing the old folder and renaming the new one leaves only
	// the record.
	const isThere = existsSync(`${folder}/metadata.json`) && existsSync(record);
	if (isThere && readFileSync(record, 'utf8') === current) return true;
	console.log(`Building the app for ${title} …`);
	removeLeftovers();
	// A running server may use the last build, so replace it only by a complete one.
	const fresh = `${folder}-${process.pid}`;
	const [code] = await once(
		spawn(
			process.execPath,
			[
				'node_modules/expo/bin/cli',
				'export',
				...platforms.flatMap((platform) => ['--platform', platform]),
				'--output-dir',
				fresh,
			],
			{ stdio: ['ignore', 'ignore', 'inherit'] },
		),
		'close',
	);
	if (code !== 0) {
		rmSync(fresh, { recursive: true, force: true });
		return false;
	}
	rmSync(folder, { recursive: true, force: true });
	renameSync(fresh, folder);
	writeFileSync(record, current);
	return true;
}
