import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { SyncStorage } from '@/core/storage/SyncStorage';
import { configOptionNames, type SwitchName } from './configOptionNames';
import type { DashboardSection } from './dashboardSections';
import { hasRemoteValues, refreshRemoteValues, remoteBoolean, remoteText } from './remoteValues';
import { switchSources } from './switchSources';

/**
 * Whether a feature is on. Don't keep the value, since it can change at any time. Components use
 * `useSwitch`.
 */
function getBooleanValue(name: SwitchName, useOverrides = true): boolean {
	const override = useOverrides ? LocalDataStorage.getConfigOverrides()?.[name] : undefined;
	return override ?? switchSources[name]?.() ?? remoteBoolean(name);
}

/** Every switch with its current value, in the order of `configOptionNames`. */
function getCurrentConfig(useOverrides = true): Map<SwitchName, boolean> {
	return new Map(configOptionNames.map((name) => [name, getBooleanValue(name, useOverrides)]));
}

export const Config = {
	getBooleanValue,
	getCurrentConfig,
	getDashboardSections,
	getNotificationPermissionVariant: () => remoteText('notificationPermissionVariant'),
	getNotificationPermissionFavoriteVariant: () =>
		remoteText('notificationPermissionFavoriteVariant'),
	getATTPermissionVariant: () => remoteText('attPermissionVariant') || 'none',
	getBrazeAuthBearer: () => remoteText('brazeAuthBearer'),
	refreshRemoteValues,
	hasRemoteValues,
	/**
	 * Calls the listener whenever a switch may have changed: everything that changes them is stored.
	 */
	subscribe: SyncStorage.subscribe,
};

/** The sections in the remote setting; undefined if it can't be read. */
function getDashboardSections(): DashboardSection[] | undefined {
	try {
		const sections: unknown = JSON.parse(remoteText('dashboard'));
		return Array.isArray(sections) ? sections.filter(isSection) : undefined;
	} catch {
		return undefined;
	}
}

function isSection(value: unknown): value is DashboardSection {
	return (
		typeof value === 'object' && value !== null && 'name' in value && typeof value.name === 'string'
	);
}
