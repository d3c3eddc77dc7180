/** Texts that survive a restart. Operations end in the order in which they were started. */
export type AsyncStore = {
	getAllKeys(): Promise<readonly string[]>;
	getItem(key: string): Promise<string | null>;
	multiGet(keys: readonly string[]): Promise<readonly (readonly [string, string | null])[]>;
	setItem(key: string, value: string): Promise<void>;
	removeItem(key: string): Promise<void>;
};

/** Texts that can be read while modules load, before anything else is ready. */
export type FastStore = {
	get(key: string): string | undefined;
	set(key: string, value: string): void;
	remove(key: string): void;
	keys(): readonly string[];
};

/** Secrets, readable from the first unlock after a restart on, also in the background. Every call may fail. */
export type SecureStore = {
	getItem(key: string): Promise<string | null>;
	setItem(key: string, value: string): Promise<void>;
	removeItem(key: string): Promise<void>;
};

/** What the home-screen widgets read. The app itself never reads it back. */
export type WidgetPreferences = {
	/** `group` names the app group on iOS; Android has one place for all. */
	setItem(group: string, name: string, text: string): Promise<void>;
};

/** The iOS settings of the app, where its older version kept what it had to remember. */
export type SystemSettings = {
	get(name: string): string | null;
	remove(name: string): void;
};
