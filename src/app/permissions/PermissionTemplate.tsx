import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '@/ui/buttons/Button';
import { useTheme } from '@/ui/theme/useTheme';
import { isShortScreen } from './isShortScreen';
import { Point, type PointData } from './Point';
import { getPermissionStyles } from './permissionStyles';

type ButtonProps = Pick<ComponentProps<typeof Button>, 'text' | 'onPress' | '_testID'>;

type Props = {
	title: string;
	/** The picture under the title. */
	header: ReactNode;
	subtitle?: string;
	points: readonly PointData[];
	primaryButton: ButtonProps;
	secondaryButton?: ButtonProps;
};

/** Explains with illustrated points what a permission is good for. */
export function PermissionTemplate({
	title,
	header,
	subtitle,
	points,
	primaryButton,
	secondaryButton,
}: Props) {
	const shared = getPermissionStyles(useTheme());
	const { height } = useWindowDimensions();
	return (
		<SafeAreaView edges={['bottom']} style={shared.screen}>
			<View style={[shared.column, { paddingTop: isShortScreen(height) ? 40 : 60 }]}>
				<Text accessibilityRole="header" numberOfLines={2} style={[shared.title, styles.title]}>
					{title}
				</Text>
				<View style={styles.header}>{header}</View>
				{!!subtitle && <Text style={[shared.heading, styles.subtitle]}>{subtitle}</Text>}
				<ScrollView
					bounces={false}
					contentContainerStyle={styles.points}
					showsVerticalScrollIndicator={false}
					style={styles.scroll}
				>
					{points.map((point, position) => (
						<Point
							key={point.title}
							{...point}
							isLast={position === points.length - 1}
							position={position}
						/>
					))}
				</ScrollView>
				<View style={styles.buttons}>
					<Button {...primaryButton} style={shared.button} textStyle={shared.buttonText} />
					{secondaryButton && (
						<Button
							{...secondaryButton}
							hasTransparentBackground
							isPrimary={false}
							style={shared.button}
							textStyle={styles.secondaryText}
						/>
					)}
				</View>
			</View>
		</SafeAreaView>
	);
}

const styles = StyleSheet.create({
	title: { marginBottom: 12, paddingHorizontal: 30 },
	header: { alignItems: 'center' },
	subtitle: { paddingBottom: 8, paddingHorizontal: 30, textAlign: 'center' },
	scroll: { flex: 1 },
	points: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 30 },
	buttons: { gap: 4, paddingBottom: 16, paddingHorizontal: 20, paddingTop: 12 },
	secondaryText: { fontSize: 14 },
});
