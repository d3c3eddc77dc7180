/** The address from which the app was loaded. */
export const pageAddress = location.href;

/** Screen readers and CSS capitalisation depend on it. */
export function setPageLanguage(tag: string): void {
	document.documentElement.lang = tag;
}

/**
 * Until the returned function is called, the browser asks before it closes, leaves or reloads the
 * page.
 */
export function askBeforeLeaving(): () => void {
	const ask = (event: Event) => event.preventDefault();
	addEventListener('beforeunload', ask);
	return () => removeEventListener('beforeunload', ask);
}
