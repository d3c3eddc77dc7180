import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { defaultContainerHorizontalPadding } from '../theme/Style';
import { Roles, useTheme } from '../theme/theme';

/** What a tablet leaves free at the sides of the column that trips have; phones have no room to spare. */
export function useColumnPadding(): number {
	const window = useWindowDimensions();
	const isPortrait = window.height > window.width;
	return defaultContainerHorizontalPadding(0, isPortrait ? 40 : 0, window);
}

interface Props {
	children: ReactNode;
	/** What it holds lies on one surface, which reaches from side to side. */
	isSurface?: boolean;
}

/** Keeps the lines of texts, forms and rows short on tablets. */
export function Column({ children, isSurface = false }: Props) {
	const { surface } = Roles[useTheme()];
	const paddingHorizontal = useColumnPadding();
	return (
		<View style={{ backgroundColor: isSurface ? surface : undefined, paddingHorizontal }}>
			{children}
		</View>
	);
}
