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

/** Debian has Chromium as a package, unlike Ubuntu, whose package only stands for a snap. */
export const isDebian = () =>
	existsSync('/etc/os-release') && /^ID=debian$/m.test(readFileSync('/etc/os-release', 'utf8'));

/** The environment variable CHROMIUM can name another one. */
export function findChromium(): string {
	const candidates = places.flatMap(({ folders, programs }) =>
		programs.flatMap((program) => folders.map((folder = '') => join(folder, program))),
	);
	const found = env.CHROMIUM || candidates.find(canRun);
	if (found) return found;
	const advice = isDebian()
		? 'Install Chromium (sudo apt-get install chromium)'
		: 'Install Google Chrome';
	throw new Error(
		`The browser tests need Chromium or Chrome, and found neither.\n${advice}, or set CHROMIUM to the path of one.`,
	);
}
