/*
 * Reads remote settings from the platform's remote config, or directly from the built-in table
 * where `avoidGMS` holds. Loading the module registers the defaults, so they are in place before
 * any read through it.
 */
import { avoidGMS } from '@/core/device/avoidGMS';
import { remoteConfig } from '@/platform/remoteConfig';
import type { SwitchName } from './configOptionNames';
import { firebaseDefaults, type RemoteName } from './firebaseDefaults';

const defaults: Readonly<Record<string, string | boolean>> = firebaseDefaults;

// Screens read switches before the first fetch has begun.
remoteConfig.setDefaults(defaults);

export function remoteBoolean(name: RemoteName | SwitchName): boolean {
	return avoidGMS() ? Boolean(defaults[name]) : remoteConfig.getBoolean(name);
}

export function remoteText(name: RemoteName): string {
	return avoidGMS() ? String(defaults[name]) : remoteConfig.getString(name);
}
