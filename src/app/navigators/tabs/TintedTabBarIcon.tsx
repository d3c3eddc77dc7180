/*
 * Draws a tab's icon in the colour it is given and, for the heart badge, lays an animated badge of
 * the same colour with it.
 */
import { View } from 'react-native';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { AnimatedBadge } from './AnimatedBadge';

interface Props {
	source: PictureSource;
	color: string;
	badge?: 'heart';
}

export function TintedTabBarIcon({ source, color, badge }: Props) {
	return (
		<View>
			<Picture size={24} source={source} tint={color} />
			{badge === 'heart' && <AnimatedBadge color={color} />}
		</View>
	);
}
