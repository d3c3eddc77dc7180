/*
 * Draws one pressable row with a title on the left, optional text on the right and an optional
 * closing icon. Passing `icon` does more than add a picture: it also switches the row to the
 * taller, underlined style with a larger role for the title. The row holds no state, and what a
 * tap does is up to the caller.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { FittedText } from '@/ui/text/FittedText';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	title: string;
	/** Text on the right, such as the current value. */
	detail?: string;
	/** Highlighted text after `detail`. */
	highlight?: string;
	/** Only the main entries have an icon. */
	icon?: PictureSource;
	/** Whether a tap opens another screen or a choice, shown by an icon on the right. */
	leadsTo?: 'screen' | 'choice';
	/**
	 * Without a handler the row is disabled, so it neither reacts to touch nor shows the pressed
	 * colour.
	 */
	onPress?: () => void;
	testID?: string;
}

/** A row of the account menu. */
export function MenuItem({ title, detail, highlight, icon, leadsTo, onPress, testID }: Props) {
	// Kept in a variable because it selects the styles and also decides whether the icon is
	// tinted, which happens only in the dark theme.
	const theme = useTheme();
	const styles = getStyles(theme);
	return (
		<Pressable
			accessibilityRole="button"
			disabled={!onPress}
			onPress={onPress}
			style={({ pressed }) => [styles.row, icon && styles.main, pressed && styles.pressed]}
			testID={testID}
		>
			{icon && (
				<Picture
					size={24}
					source={icon}
					tint={theme === 'dark' ? Colors.warmGreyNine : undefined}
				/>
			)}
			<FittedText style={[styles.title, icon ? styles.mainTitle : styles.half]}>{title}</FittedText>
			<FittedText style={styles.detail}>
				{detail}
				<Text style={styles.highlight}>{highlight}</Text>
			</FittedText>
			{leadsTo === 'choice' && <Picture size={18} source={Images.accounts.editIcon} />}
			{leadsTo === 'screen' && <Picture size={18} source={Images.navigation.rightArrow} />}
		</Pressable>
	);
}

/**
 * `main` is applied after `row`, so its minimum height of 60 replaces 44. Without an icon, `half`
 * and `detail` both have `flex: 1` and split the free width evenly. With one, the title takes the
 * width of its text and `detail` fills the rest, which keeps the closing icon at the right edge
 * even if there is no detail.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		row: {
			alignItems: 'center',
			backgroundColor: colors.surface,
			flexDirection: 'row',
			gap: Space.m,
			minHeight: 44,
			paddingHorizontal: Space.l,
		},
		main: {
			borderBottomColor: colors.line,
			borderBottomWidth: StyleSheet.hairlineWidth,
			minHeight: 60,
		},
		pressed: { backgroundColor: colors.pressed },
		title: { ...Typography.body, color: colors.text },
		mainTitle: { ...Typography.heading, flexShrink: 1 },
		half: { flex: 1 },
		detail: { ...Typography.body2, color: colors.mutedText, flex: 1, textAlign: 'right' },
		highlight: { color: colors.success, fontFamily: Fonts.medium },
	}),
);
