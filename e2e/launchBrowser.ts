import { chromium } from 'playwright-core';
import { findChromium } from './findChromium';

/** The flags keep the browser itself off the network. */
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
