/*
 * Builds the common layout of the illustrated permission screens: title, picture, optional
 * subtitle, a scrolling list of points and one or two buttons. Callers supply the contents and the
 * handlers, and the template adds spacing, styles and the staggered entrance of the points. The
 * buttons stand outside the scrolling list, so they stay in reach however long the texts are. The
 * limit for short windows is exported so that a header picture can shrink by the same rule.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Easing, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '@/ui/buttons/Button';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { FadeIn } from '@/ui/motion/FadeIn';
import { Space, useTheme } from '@/ui/theme/theme';
import { getPermissionStyles } from './permissionStyles';

/**
 * Callers decide on the label, handler and test ID only; the looks belong to the template.
 */
type ButtonProps = Pick<ComponentProps<typeof Button>, 'text' | 'onPress' | '_testID'>;

type Props = {
	title: string;
	/** The picture below the title. */
	header: ReactNode;
	/**
	 * Left out of the layout when missing or empty.
	 */
	subtitle?: string;
	/**
	 * Each title serves as a React key, so two points must not share one.
	 */
	points: readonly PointData[];
	primaryButton: ButtonProps;
	/**
	 * Without it, the primary button stands alone.
	 */
	secondaryButton?: ButtonProps;
};

/** Explains the benefits of a permission with illustrated points. */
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
	// A window 667 high gets 40 of space at the top; one of exactly 700 no longer counts as short
	// and gets 60.
	return (
		<SafeAreaView edges={['bottom']} style={shared.screen}>
			<View style={[shared.column, { paddingTop: isShortScreen(height) ? 40 : 60 }]}>
				<View style={styles.reasons}>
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
				</View>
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

/**
 * The flexGrow of 0 limits the list to the height of its points. If it grew, it would take up all
 * the free space and leave nothing for reasons to centre. It can still shrink and scroll when the
 * window is too low.
 */
const styles = StyleSheet.create({
	title: { marginBottom: Space.m, paddingHorizontal: Space.l },
	header: { alignItems: 'center' },
	subtitle: { paddingBottom: Space.s, paddingHorizontal: Space.l, textAlign: 'center' },
	/** Keeps the title, picture and points together on high screens. */
	reasons: { flex: 1, justifyContent: 'center' },
	scroll: { flexGrow: 0 },
	points: { paddingHorizontal: Space.l },
	buttons: { gap: Space.xs, padding: Space.l, paddingTop: Space.m },
	secondaryText: { fontSize: 14 },
	row: { alignItems: 'center', flexDirection: 'row', gap: Space.l, paddingVertical: Space.l },
	texts: { flex: 1, gap: Space.xs },
	line: { height: 1 },
});

type PointData = { icon: PictureSource; title: string; description: string };

/**
 * Starts slowly and speeds up: halfway through the time, only an eighth of the fade is done.
 */
const easing = Easing.in(Easing.cubic);

/** One benefit. The points fade in one after another. */
function Point({
	icon,
	title,
	description,
	position,
	isLast,
}: PointData & { position: number; isLast: boolean }) {
	// The delay grows by 300 for each position, so three points start at 200, 500 and 800. The
	// last one has no line below it, since lines only separate neighbours.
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

/** Whether pictures have to be smaller in a window of this height. */
export const isShortScreen = (height: number) => height < 700;
