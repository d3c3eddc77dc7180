/** Secrets, readable from the first unlock after a restart on, also in the background. Every call may fail. */
export type SecureStore = {
	getItem(key: string): Promise<string | null>;
	setItem(key: string, value: string): Promise<void>;
	removeItem(key: string): Promise<void>;
};
