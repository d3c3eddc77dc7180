/** Where the app was loaded from. */
export const pageAddress = location.href;

/** Screen readers pronounce the texts by it, and browsers bring them into capitals. */
export function setPageLanguage(tag: string): void {
	document.documentElement.lang = tag;
}
