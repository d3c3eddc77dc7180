/*
 * Builds a separate navigation tree for the gallery, with a popup that fades in over it. It takes
 * the shared `navigationRef`, so code that navigates through that ref reaches these screens.
 */
import { createStaticNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { navigationRef } from '@/navigation/navigation';
import { Gallery } from '@/ui/gallery/Gallery';
import { PubSubModal } from './popups/PubSubModal';

const Navigation = createStaticNavigation(
	createNativeStackNavigator({
		screenOptions: { headerShown: false },
		screens: {
			Gallery,
			PubSubModal: {
				screen: PubSubModal,
				options: { presentation: 'transparentModal', animation: 'fade' },
			},
		},
	}),
);

/** The widget gallery with its popups. */
export const GalleryNavigation = () => <Navigation ref={navigationRef} />;
