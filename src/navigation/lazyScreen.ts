import { type ComponentType, lazy } from 'react';
import { loadScript } from './loadScript';

/** A screen whose script is loaded when it is first opened; the navigators' `screenLayout` waits for it. */
export function lazyScreen<Props extends object>(
	load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> {
	return lazy(async () => ({ default: await loadScript(load) }));
}
