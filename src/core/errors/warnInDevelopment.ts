/**
 * Warns on the console in development builds and stays silent in others.
 */
export function warnInDevelopment(text: string): void {
	if (__DEV__) console.warn(text);
}
