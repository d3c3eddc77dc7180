import { accessSync, constants, existsSync, readFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const { env } = process;

/** Chromium, and Chrome and Edge where macOS and Windows install them. */
const places = [
	{
		folders: (env.PATH ?? '').split(delimiter),
		programs: ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'],
	},
	{
		folders: ['/Applications'],
		programs: [
			'Google Chrome.app/Contents/MacOS/Google Chrome',
			'Microsoft Edge.app/Contents/MacOS/Microsoft Edge',
		],
	},
	{
		folders: [env.ProgramFiles, env['ProgramFiles(x86)'], env.LOCALAPPDATA],
		programs: ['Google/Chrome/Application/chrome.exe', 'Microsoft/Edge/Application/msedge.exe'],
	},
];

const canRun = (path: string) => {
	try {
		accessSync(path, constants.X_OK);
		return true;
	} catch {
		return false;
	}
};

/** Node's name of the system, or on Linux that of the distribution. */
function systemName(): string | undefined {
	const facts = '/etc/os-release';
	if (!existsSync(facts)) return process.platform;
	return /^ID=(\w+)$/m.exec(readFileSync(facts, 'utf8'))?.[1];
}

const commands: Partial<Record<string, string>> = {
	darwin: 'brew install --cask google-chrome',
	debian: 'sudo apt-get install chromium',
	ubuntu: 'sudo snap install chromium',
	win32: 'winget install Google.Chrome',
};

/** Debian has Chromium as a package, unlike Ubuntu, whose package only stands for a snap. */
export const isDebian = () => systemName() === 'debian';

/** The environment variable CHROMIUM can name another one. */
export function findChromium(): string {
	const candidates = places.flatMap(({ folders, programs }) =>
		programs.flatMap((program) => folders.map((folder = '') => join(folder, program))),
	);
	const found = env.CHROMIUM || candidates.find(canRun);
	if (found) return found;
	const command = commands[systemName() ?? ''];
	throw new Error(
		`The browser tests need Chromium or Chrome, and none was found.\nInstall it${command ? ` (${command})` : ''}, or name it: CHROMIUM=/path/to/chromium npm test`,
	);
}
