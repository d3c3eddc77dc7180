/** The address from which the app was loaded. */
export const pageAddress = location.href;

/** Screen readers and CSS capitalisation depend on it. */
export function setPageLanguage(tag: string): void {
	document.documentElement.lang = tag;
}
