import { chromium } from 'playwright-core';
import { findChromium } from './findChromium';

/** The flags disable the browser's own network requests. */
export const launchBrowser = () =>
	chromium.launch({
		executablePath: findChromium(),
		args: [
			'--disable-background-networking',
			'--disable-component-update',
			'--disable-sync',
			'--no-first-run',
			'--disable-quic',
		],
	});
