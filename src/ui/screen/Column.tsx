import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Roles, useTheme } from '../theme/theme';
import { useSidePadding } from './useSidePadding';

/** The side padding of a trip's column on tablets; 0 on phones. */
export function useColumnPadding(): number {
	const { height, width } = useWindowDimensions();
	return useSidePadding(0, height > width ? 40 : 0);
}

interface Props {
	children: ReactNode;
	/** Puts the content on one surface as wide as the screen. */
	isSurface?: boolean;
}

/** Limits the width of texts, forms and rows on tablets. */
export function Column({ children, isSurface = false }: Props) {
	const { surface } = Roles[useTheme()];
	const paddingHorizontal = useColumnPadding();
	return (
		<View style={{ backgroundColor: isSurface ? surface : undefined, paddingHorizontal }}>
			{children}
		</View>
	);
}
