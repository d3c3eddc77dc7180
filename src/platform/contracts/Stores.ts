/** Texts that survive a restart. Operations complete in the order of their calls. */
export type AsyncStore = {
	getAllKeys(): Promise<readonly string[]>;
	getItem(key: string): Promise<string | null>;
	multiGet(keys: readonly string[]): Promise<readonly (readonly [string, string | null])[]>;
	setItem(key: string, value: string): Promise<void>;
	removeItem(key: string): Promise<void>;
};

/** Texts that can be read synchronously, even while modules load. */
export type FastStore = {
	get(key: string): string | undefined;
	set(key: string, value: string): void;
	remove(key: string): void;
	keys(): readonly string[];
};

/**
 * Secrets. Readable once the device has been unlocked after a restart, also in the background.
 * Every call may reject.
 */
export type SecureStore = {
	getItem(key: string): Promise<string | null>;
	setItem(key: string, value: string): Promise<void>;
	removeItem(key: string): Promise<void>;
};

/** Data for the home-screen widgets. The app only writes it. */
export type WidgetPreferences = {
	/** `group` is the app group on iOS. Android ignores it. */
	setItem(group: string, name: string, text: string): Promise<void>;
};

/** The app's settings on iOS, where its older version stored its data. */
export type SystemSettings = {
	get(name: string): string | null;
	remove(name: string): void;
};
