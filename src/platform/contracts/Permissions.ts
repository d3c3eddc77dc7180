/** `denied` can still be asked for; `blocked` only the person can change, in the system settings. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'limited' | 'unavailable';

/** `location`: the exact position while the app is in use. `tracking` exists on iOS only. */
export type PermissionName = 'location' | 'tracking';

export type Permissions = {
	check(name: PermissionName): Promise<PermissionStatus>;
	/** Asks the person where the system still allows it. */
	request(name: PermissionName): Promise<PermissionStatus>;
};
