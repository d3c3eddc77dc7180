/** Phones open pages in the system's own view. */
export function InAppBrowserOverlay() {
	return null;
}
