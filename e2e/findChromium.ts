import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const canRun = (path: string) => {
	try {
		accessSync(path, constants.X_OK);
		return true;
	} catch {
		return false;
	}
};

/** The environment variable CHROMIUM can name one outside the path. */
export function findChromium(): string {
	const folders = (process.env.PATH ?? '').split(delimiter);
	const candidates = names.flatMap((name) => folders.map((folder: string) => join(folder, name)));
	const found = process.env.CHROMIUM ?? candidates.find(canRun);
	if (found) return found;
	throw new Error(
		'The browser tests need Chromium, and none was found.\nInstall it (on Debian or Ubuntu: sudo apt-get install chromium), or name it: CHROMIUM=/path/to/chromium npm test',
	);
}
