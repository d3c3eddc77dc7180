import { buildSettings } from '@/core/constants/buildSettings';
import { widgetPreferences } from '@/platform/widgetPreferences';

/** The home-screen widgets read these on their own; a write that fails leaves them as they were. */
export function mirrorToWidgets(item: 'sessionId' | 'currencyInfo' | 'favorites', text: string) {
	widgetPreferences.setItem(buildSettings.appGroupId, item, text).catch(() => {});
}
