import type { PropsWithChildren } from 'react';
import { Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

/**
 * On iPhones, screens that slide up stand in controllers above the app's own view, and only the window itself
 * reaches over them. It lies above those that are there when it is mounted, not above later ones.
 */
export const AboveScreens = ({ children }: PropsWithChildren) =>
	Platform.OS === 'ios' ? (
		// Otherwise VoiceOver would find nothing beside it.
		<FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>
			{children}
		</FullWindowOverlay>
	) : (
		children
	);
