import type { PropsWithChildren } from 'react';
import { Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

/**
 * Draws above all open screens. On iPhones, modal screens cover the app's own view, so this uses
 * the window. It covers the screens that are open when it mounts, not later ones.
 */
export const AboveScreens = ({ children }: PropsWithChildren) =>
	Platform.OS === 'ios' ? (
		// Otherwise VoiceOver couldn't reach the rest of the app.
		<FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>
			{children}
		</FullWindowOverlay>
	) : (
		children
	);
