import { useWindowDimensions } from 'react-native';
import { defaultContainerHorizontalPadding } from '../theme/Style';

/** The side padding of a screen's content, which limits the content's width on tablets. */
export const useSidePadding = (onPhones = 0, extraOnTablets = 0) =>
	defaultContainerHorizontalPadding(onPhones, extraOnTablets, useWindowDimensions());
