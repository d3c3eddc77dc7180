/** `denied` can still be asked for; `blocked` only the person can change, in the system settings. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'limited' | 'unavailable';
