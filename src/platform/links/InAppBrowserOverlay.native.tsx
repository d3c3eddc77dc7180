/** Empty on phones, where the system's in-app browser shows the page. */
export function InAppBrowserOverlay() {
	return null;
}
