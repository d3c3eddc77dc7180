import type { RootRoutes } from './RootRoutes';

type Screens = Record<string, Screen>;

/** A component, a navigator with its own screens, or one of these with its options. */
type Screen = object & { preload?: () => Promise<void>; config?: NavigatorConfig; screen?: Screen };

interface NavigatorConfig {
	screens?: Screens;
	groups?: Record<string, { screens: Screens }>;
}

const preloads = new Map<string, () => Promise<void>>();

/** Registers the screens of a navigator and of its nested navigators for `preloadScreen`. */
export function offerScreens({ screens = {}, groups = {} }: NavigatorConfig): void {
	const tables = [screens, ...Object.values(groups).map((group) => group.screens)];
	for (const [name, entry] of tables.flatMap((table) => Object.entries(table))) {
		const { config, preload } = entry.screen ?? entry;
		if (config) offerScreens(config);
		if (preload) preloads.set(name, preload);
	}
}

/**
 * Loads the script of a screen that is probably opened next, also from another feature. Takes the
 * name of the screen itself, not of its stack.
 */
export function preloadScreen(name: keyof RootRoutes): void {
	loadScreen(name);
}

/** Resolves when this screen can be drawn, or its script has failed to load. */
export async function loadScreen(name: string): Promise<void> {
	await preloads.get(name)?.();
}
