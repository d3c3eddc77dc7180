import { useSyncExternalStore } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { appState } from '../device/appState';
import { AboveScreens } from './AboveScreens';
import { hidingReasons } from './appSwitcher';

/**
 * Covers the app in the app switcher of iPhones while `appSwitcher` hides it. The system module only
 * blurs the app's own view, and modal screens, such as the checkouts, lie above that.
 */
export function AppSwitcherCover() {
	const isHidden = useStore(hidingReasons) > 0;
	const isInFront = useSyncExternalStore(appState.subscribe, appState.get) === 'active';
	return (
		Platform.OS === 'ios' &&
		isHidden &&
		!isInFront && (
			<AboveScreens>
				<View style={styles.cover} />
			</AboveScreens>
		)
	);
}

const styles = StyleSheet.create({
	// The colour of the splash screen.
	cover: { ...StyleSheet.absoluteFill, backgroundColor: '#24a9ff' },
});
