import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { defaultContainerHorizontalPadding } from '../theme/Style';
import { Roles, useTheme } from '../theme/theme';

/** The side padding of a trip's column on tablets; 0 on phones. */
export function useColumnPadding(): number {
	const window = useWindowDimensions();
	const isPortrait = window.height > window.width;
	return defaultContainerHorizontalPadding(0, isPortrait ? 40 : 0, window);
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
