/** What the home-screen widgets read. The app itself never reads it back. */
export type WidgetPreferences = {
	/** `group` names the app group on iOS; Android has one place for all. */
	setItem(group: string, name: string, text: string): Promise<void>;
};
