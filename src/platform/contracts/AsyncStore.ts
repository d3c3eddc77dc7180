/** Texts that survive a restart. Operations end in the order in which they were started. */
export type AsyncStore = {
	getAllKeys(): Promise<readonly string[]>;
	getItem(key: string): Promise<string | null>;
	multiGet(keys: readonly string[]): Promise<readonly (readonly [string, string | null])[]>;
	setItem(key: string, value: string): Promise<void>;
	removeItem(key: string): Promise<void>;
};
