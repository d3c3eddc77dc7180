/*
 * Draws one row of a permission screen, an icon beside a heading and its description, and fades it
 * in. The position in the list sets the delay, so rows that are mounted together appear in turn.
 */
import { Easing, StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { FadeIn } from '@/ui/motion/FadeIn';
import { useTheme } from '@/ui/theme/useTheme';
import { getPermissionStyles } from './permissionStyles';

export type PointData = { icon: PictureSource; title: string; description: string };

/**
 * The position counts from zero: 0 starts after 200, 2 after 800.
 */
type Props = PointData & { position: number; isLast: boolean };

const easing = Easing.in(Easing.cubic);

/** One good reason; they appear one after another. */
export function Point({ icon, title, description, position, isLast }: Props) {
	const shared = getPermissionStyles(useTheme());
	return (
		<FadeIn delay={200 + 300 * position} easing={easing}>
			<View style={styles.row}>
				<Picture size={40} source={icon} />
				<View style={styles.texts}>
					<Text style={shared.heading}>{title}</Text>
					<Text style={shared.text}>{description}</Text>
				</View>
			</View>
			{!isLast && <View style={[styles.line, shared.line]} />}
		</FadeIn>
	);
}

/**
 * The texts take the width that the icon leaves, so long descriptions wrap.
 */
const styles = StyleSheet.create({
	row: { alignItems: 'center', flexDirection: 'row', gap: 20, paddingVertical: 18 },
	texts: { flex: 1, gap: 4 },
	line: { height: 1 },
});
