import { useBaseComponentContext } from './BaseComponentProvider';
import { LoadingScreen, type LoadingScreenProps } from './LoadingScreen';

/** The loading screen of a `BaseComponentProvider`: whoever places it isn't drawn again when loading ends. */
export function SharedLoadingScreen(props: LoadingScreenProps) {
	return useBaseComponentContext(({ isLoading }) => isLoading) && <LoadingScreen {...props} />;
}
