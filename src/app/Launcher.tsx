import { type ComponentType, useEffect, useState } from 'react';
import { setAvoidGMS } from '@/core/device/avoidGMS';
import { loadChosenCatalogue } from '@/l10n/language';
import { launchProperties } from '@/platform/launchProperties';
import { loadScript } from '@/platform/loadScript';
import { splash } from '@/platform/splash';
import { loadFonts } from '@/ui/theme/loadFonts';

splash.hold();
setAvoidGMS(!launchProperties.isGMS);

// Not in a component: when started for a background message, the app renders none.
const loading = load();

/** Modules read their texts on import, so the language has to load before the app. */
async function load() {
	const fonts = loadFonts();
	await loadChosenCatalogue();
	const { HeadlessCheck } = await loadScript(() => import('./HeadlessCheck'));
	// Without them the app uses system fonts.
	await fonts.catch(() => {});
	return HeadlessCheck;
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
