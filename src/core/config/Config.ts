import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { configOptionNames, type SwitchName } from './configOptionNames';
import { getDashboardSections } from './getDashboardSections';
import { refreshRemoteValues } from './refreshRemoteValues';
import { remoteBoolean, remoteText } from './remoteValue';
import { switchSources } from './switchSources';

/** Whether a feature is on. Read it where it is needed: the value can change at any time. */
function getBooleanValue(name: SwitchName, useOverrides = true): boolean {
	const override = useOverrides ? LocalDataStorage.getConfigOverrides()?.[name] : undefined;
	return override ?? switchSources[name]?.() ?? remoteBoolean(name);
}

/** Every switch with its present value, in the order of `configOptionNames`. */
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
};
