/** The iOS settings of the app, where its older version kept what it had to remember. */
export type SystemSettings = {
	get(name: string): string | null;
	remove(name: string): void;
};
