import { type ComponentType, useEffect, useState } from 'react';
import { setAvoidGMS } from '@/core/device/avoidGMS';
import { reportError } from '@/core/errors';
import { loadChosenCatalogue } from '@/l10n/language';
import { launchProperties } from '@/platform/device/launchProperties';
import { pauseUntilReconnected } from '@/platform/network/whenReconnected';
import { splash } from '@/platform/screen/splash';
import { loadFonts } from '@/ui/theme/loadFonts';

splash.hold();
setAvoidGMS(!launchProperties.isGMS);

// Not in a component: when started for a background message, the app renders none.
const loading = load();

async function load() {
	const fonts = loadFonts();
	const { HeadlessCheck } = await loadApp();
	// Without them the app uses system fonts.
	await fonts.catch(() => {});
	return HeadlessCheck;
}

/** Never gives up: without the app, the page stays empty. */
async function loadApp() {
	for (;;) {
		// Modules read their texts on import, so the language has to load first.
		await loadChosenCatalogue();
		try {
			return await import('./HeadlessCheck');
		} catch (error) {
			reportError('Launcher', error);
			await pauseUntilReconnected(2_000);
		}
	}
}

/** Phones need a root component at once; the rest of the app loads later. */
export function Launcher() {
	// `Suspense` would show the loaded app up to 300 ms later.
	const [Root, setRoot] = useState<ComponentType>();
	useEffect(() => {
		loading.then((loaded) => setRoot(() => loaded));
	}, []);
	return Root && <Root />;
}
