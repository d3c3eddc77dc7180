import { useWindowDimensions } from 'react-native';

/** How a tablet's width is shared while a trip stands beside the list. */
export function useColumns(hasDetails: boolean) {
	const { width, height } = useWindowDimensions();
	const share = width > height ? 0.66 : 0.5;
	const list = hasDetails ? Math.floor(width * share) : width;
	return { list, details: width - list };
}
