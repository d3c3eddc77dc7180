import { type ComponentType, useEffect, useState } from 'react';
import { setAvoidGMS } from '@/core/device/avoidGMS';
import { loadChosenCatalogue } from '@/l10n/language';
import { launchProperties } from '@/platform/launchProperties';
import { loadScript } from '@/platform/loadScript';
import { splash } from '@/platform/splash';
import { loadFonts } from '@/ui/theme/loadFonts';

splash.hold();
setAvoidGMS(!launchProperties.isGMS);

// Not only when the first view is drawn: started for a background message, the app draws none.
const loading = load();

/** Modules read their texts while they load, so the language comes before the app. */
async function load() {
	const fonts = loadFonts();
	await loadChosenCatalogue();
	const { HeadlessCheck } = await loadScript(() => import('./HeadlessCheck'));
	// Without them the system's own letters serve.
	await fonts.catch(() => {});
	return HeadlessCheck;
}

/** Phones want a root at once; the rest of the app follows. */
export function Launcher() {
	// `Suspense` would keep what it has waited for back for another third of a second.
	const [Root, setRoot] = useState<ComponentType>();
	useEffect(() => {
		loading.then((loaded) => setRoot(() => loaded));
	}, []);
	return Root && <Root />;
}
