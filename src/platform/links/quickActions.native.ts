/*
 * Connects the app's quick actions with the menu that the phone's system keeps. Items are
 * translated in both directions, since the system has its own names for their members, and presses
 * arrive either as the launching action or as events.
 */
import { requireNativeModule } from 'expo';
import { Platform } from 'react-native';
import type { QuickAction, QuickActions } from '../contracts/QuickActions';
import { isRestart } from '../device/restarts';

/**
 * Optional members may be missing or null, so `fromSystem` turns them into empty strings.
 */
type SystemItem = {
	readonly id: string;
	readonly title: string;
	readonly subtitle?: string | null;
	readonly icon?: string | null;
	readonly params?: { readonly url?: string } | null;
};

type SystemMenu = {
	readonly initial?: SystemItem;
	setItems(items: readonly SystemItem[]): Promise<void>;
	addListener(event: 'onQuickAction', listener: (item: SystemItem) => void): { remove(): void };
};

// Loaded by name, since the package's types describe its empty web version.
const menu = requireNativeModule<SystemMenu>('ExpoQuickActions');

/**
 * Symbols on iOS have dots in their names: `qr_code` becomes `symbol:qr.code` there and stays
 * `qr_code` on Android.
 */
const toSystemIcon = (name: string) =>
	Platform.OS === 'ios' ? `symbol:${name.replaceAll('_', '.')}` : name;

const fromSystem = ({ id, title, subtitle, icon, params }: SystemItem): QuickAction => ({
	type: id,
	title,
	subtitle: subtitle ?? '',
	iconName: icon ?? '',
	data: { url: params?.url ?? '' },
});

export const quickActions: QuickActions = {
	setItems: (items) =>
		menu.setItems(
			items.map(({ type, title, subtitle, iconName, data }) => ({
				id: type,
				title,
				subtitle,
				icon: toSystemIcon(iconName),
				params: data,
			})),
		),
	onPressed(listener) {
		// The launching action is handed over at once, before `onPressed` returns, so the listener
		// must be ready by then. After a restart of the scripts it would be handled a second time.
		if (menu.initial && !isRestart) listener(fromSystem(menu.initial));
		const subscription = menu.addListener('onQuickAction', (item) => listener(fromSystem(item)));
		return () => subscription.remove();
	},
};
