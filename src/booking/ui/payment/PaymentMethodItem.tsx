/*
 * Lays out one payment method as a row of icon, texts and optional content at the end. It holds no
 * state and handles no presses, so the same row can sit inside a button or a list entry that does.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { keptForScreenReaders } from '@/ui/text/keptForScreenReaders';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

type Props = {
	icon: PictureSource;
	title: string;
	subtitle?: string;
	badgeTitle?: string;
	/** In a list, the texts are below each other. */
	mode?: 'popup' | 'list';
	/** Shown at the end of the row. */
	children?: ReactNode;
};

/** A card or another payment method. */
export function PaymentMethodItem({
	icon,
	title,
	subtitle,
	badgeTitle,
	mode = 'popup',
	children,
}: Props) {
	const styles = getStyles(useTheme());
	// The texts take the free width and so push the children to the end of the row. An empty
	// subtitle or badge is left out completely, without a gap in its place.
	return (
		<View style={styles.row}>
			<Picture source={icon} style={styles.icon} />
			<View {...keptForScreenReaders} style={[styles.texts, mode === 'popup' && styles.line]}>
				<Text style={styles.title}>{title}</Text>
				{!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
				{!!badgeTitle && <Text style={styles.badge}>{badgeTitle}</Text>}
			</View>
			{children}
		</View>
	);
}

/**
 * In popup mode, line is applied on top of texts: it turns the column into a row that wraps when
 * the texts don't fit.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		row: {
			alignItems: 'center',
			flexDirection: 'row',
			gap: Space.m,
			minHeight: 56,
			paddingVertical: Space.s,
		},
		icon: { height: 20, width: 40 },
		texts: { alignItems: 'flex-start', flex: 1, gap: Space.xs },
		line: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: Space.s },
		title: { ...Typography.body, color: colors.text, fontFamily: Fonts.bold },
		subtitle: { ...Typography.label, color: colors.mutedText },
		badge: {
			...Typography.caption,
			backgroundColor: colors.line,
			borderRadius: Radius.medium,
			color: colors.text,
			overflow: 'hidden',
			paddingHorizontal: Space.s,
			paddingVertical: 2,
		},
	}),
);
