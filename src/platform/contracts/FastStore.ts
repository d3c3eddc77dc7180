/** Texts that can be read while modules load, before anything else is ready. */
export type FastStore = {
	get(key: string): string | undefined;
	set(key: string, value: string): void;
	remove(key: string): void;
	keys(): readonly string[];
};
