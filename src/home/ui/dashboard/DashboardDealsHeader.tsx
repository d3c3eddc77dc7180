import { StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { AnimatedTouchableOpacity } from '@/ui/buttons/AnimatedTouchableOpacity';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { FittedText } from '@/ui/text/FittedText';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	title: string;
	subtitle?: string;
	image: PictureSource;
	/** In place of the text's colour. */
	tint?: string;
	/** Offers another place to leave from, in place of the picture. */
	onLocationPress?: () => void;
}

/** The heading of a section of the dashboard. */
export function DashboardDealsHeader({ title, subtitle, image, tint, onLocationPress }: Props) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.row}>
			<View style={styles.texts}>
				<Text accessibilityRole="header" style={styles.title}>
					{title}
				</Text>
				{!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
			</View>
			{onLocationPress ? (
				<AnimatedTouchableOpacity hitSlop={8} onPress={onLocationPress} style={styles.button}>
					<FittedText style={styles.buttonText}>
						{LocalizedStrings.dashboard.deals.chooseLocation}
					</FittedText>
				</AnimatedTouchableOpacity>
			) : (
				<Picture source={image} style={styles.picture} tint={tint ?? styles.title.color} />
			)}
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		row: {
			alignItems: 'center',
			flexDirection: 'row',
			gap: Space.m,
			justifyContent: 'space-between',
			marginTop: Space.m,
			minHeight: 60,
			paddingHorizontal: Space.l,
			paddingVertical: Space.s,
		},
		texts: { flex: 1, gap: 2 },
		title: { ...Typography.title, color: colors.text },
		subtitle: { ...Typography.body2, color: colors.mutedText },
		picture: { height: 23, width: 32 },
		button: {
			borderColor: colors.accent,
			borderRadius: 16,
			borderWidth: 1,
			justifyContent: 'center',
			maxWidth: '45%',
			minHeight: 32,
			paddingHorizontal: Space.m,
		},
		buttonText: { ...Typography.caption, color: colors.accent },
	}),
);
