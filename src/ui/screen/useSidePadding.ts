import { useWindowDimensions } from 'react-native';
import { defaultContainerHorizontalPadding } from '../theme/Style';
import { useHasTabletWidth } from './useHasTabletWidth';

/** The side padding of a screen's content, which limits the content's width on tablets. */
export function useSidePadding(onPhones = 0, extraOnTablets = 0) {
	const window = useWindowDimensions();
	return useHasTabletWidth()
		? defaultContainerHorizontalPadding(onPhones, extraOnTablets, window)
		: onPhones;
}
