import { useSyncExternalStore } from 'react';
import { Config } from '@/core/config/Config';
import type { SwitchName } from '@/core/config/configOptionNames';

/** Whether a feature is on. Renders again when that changes. */
export const useSwitch = (name: SwitchName) =>
	useSyncExternalStore(Config.subscribe, () => Config.getBooleanValue(name));
