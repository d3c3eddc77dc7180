import type { PermissionStatus } from './PermissionStatus';

/** `location`: the exact position while the app is in use. `tracking` exists on iOS only. */
export type PermissionName = 'location' | 'tracking';

export type Permissions = {
	check(name: PermissionName): Promise<PermissionStatus>;
	/** Asks the person where the system still allows it. */
	request(name: PermissionName): Promise<PermissionStatus>;
};
