import { CommonActions } from '@react-navigation/native';
import { navigationRef } from '@/navigation/navigationRef';
import type { InnerModalRoutes } from '@/navigation/RootRoutes';
import { whenTabsAreOpen } from './whenTabsAreOpen';

/** Opens a small screen over the app from code that has no screen of its own. */
export function openInnerModal<Name extends keyof InnerModalRoutes>(
	screen: Name,
	params: InnerModalRoutes[Name],
): void {
	whenTabsAreOpen(() =>
		navigationRef.dispatch(CommonActions.navigate('InnerModal', { screen, params })),
	);
}
