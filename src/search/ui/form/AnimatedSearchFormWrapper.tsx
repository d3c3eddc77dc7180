import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { FadeIn } from '@/ui/motion/FadeIn';

/** A row of a search form. */
export const AnimatedSearchFormWrapper = (row: {
	style?: StyleProp<ViewStyle>;
	children: ReactNode;
}) => <FadeIn delay={0} {...row} />;
