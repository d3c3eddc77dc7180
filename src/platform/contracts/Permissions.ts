/**
 * The app can still ask for a `denied` permission. A `blocked` one can only be changed in the
 * system settings.
 */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'limited' | 'unavailable';

/** `location` is the exact position while the app is in use. `tracking` exists on iOS only. */
export type PermissionName = 'location' | 'tracking';

export type Permissions = {
	check(name: PermissionName): Promise<PermissionStatus>;
	/** Shows the system's prompt if that is still possible. */
	request(name: PermissionName): Promise<PermissionStatus>;
};
