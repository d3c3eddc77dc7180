/*
 * Draws a strip of full-width pages whose background colour and dots follow the same animated
 * scroll offset. The pages come from useBannerPages; the strip gets the offset to move, and the
 * colour is interpolated from it. A page's own theme and the app's theme are separate things here,
 * and both take part in choosing colours.
 */
import { useState } from 'react';
import { Animated, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { Button } from '@/ui/buttons/Button';
import { Picture } from '@/ui/images/Picture';
import { PagedStrip } from '@/ui/lists/PagedStrip';
import { PagingDots } from '@/ui/lists/PagingDots';
import { Highlighter } from '@/ui/text/Highlighter';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { SectionProps } from '../dashboard/SectionProps';
import { type BannerPageContent, useBannerPages } from './useBannerPages';

/** Pages that present the app's features. The background takes the colour of the visible page. */
export function DashboardBannerLarge({
	autoscrollInterval,
	...content
}: Pick<SectionProps, 'autoscrollInterval' | 'extraPages' | 'onScrollToSection'>) {
	const { width } = useWindowDimensions();
	const theme = useTheme();
	const pages = useBannerPages(content);
	// The initialiser makes one value for the component's lifetime. A new one at each render would
	// lose the scroll position.
	const [scrollX] = useState(() => new Animated.Value(0));
	// Page n rests at n * width: at 390 points the stops are 0, 390, 780 and so on, with blended
	// colours between them. Animated needs at least two stops, which the hook's fixed pages
	// provide. Clamping holds the end colours when the strip is pulled past its ends.
	const backgroundColor = scrollX.interpolate({
		inputRange: pages.map((_, place) => place * width),
		outputRange: pages.map((page) => grounds[theme][page.theme]),
		extrapolate: 'clamp',
	});
	return (
		<View style={styles.banner}>
			<Animated.View style={[StyleSheet.absoluteFill, { backgroundColor }]} />
			<PagedStrip
				autoscrollInterval={autoscrollInterval}
				items={pages}
				keyOf={({ name }, place) => `${name}-${place}`}
				pageWidth={width}
				renderPage={(page) => <BannerPage {...page} />}
				scrollX={scrollX}
			/>
			<PagingDots data={pages} scrollX={scrollX} style={styles.dots} width={width} />
		</View>
	);
}

/**
 * The theme prop is the page's, while useTheme gives the app's, so a dark page keeps its white
 * text in a light app.
 */
function BannerPage({
	theme,
	title,
	subtitle = '',
	subtitleHighlight,
	ctaTitle,
	onCtaTap,
	picture,
}: BannerPageContent) {
	// A blue page takes the same text and button styles as a light one; just its ground differs.
	const isDark = theme === 'dark';
	const styles = getStyles(useTheme(), isDark);
	// The foot is drawn without a button too, so it still fills the page. The double negation
	// matters for an empty ctaTitle: a bare '' inside a View is an error in React Native.
	return (
		<View style={styles.page}>
			<Text style={styles.title}>{title}</Text>
			<Highlighter
				highlightStyle={styles.highlight}
				searchWords={subtitleHighlight ? [subtitleHighlight] : []}
				style={styles.subtitle}
				textToHighlight={subtitle}
			/>
			<View style={styles.foot}>
				{!!ctaTitle && (
					<Button
						hasTransparentBackground={!isDark}
						onPress={onCtaTap}
						style={styles.cta}
						text={ctaTitle}
						textStyle={styles.ctaText}
					/>
				)}
			</View>
			{picture && <Picture size={50} source={picture} style={styles.picture} />}
		</View>
	);
}

const darkGround = 'rgb(20, 27, 85)';

/**
 * The first key is the app's theme, the second the page's.
 */
const grounds = {
	light: { light: Roles.light.surface, blue: 'rgb(226, 238, 249)', dark: darkGround },
	dark: { light: Roles.dark.surface, blue: Roles.dark.note, dark: darkGround },
};

/**
 * The dots lie over the strip, so they let touches through to the page below.
 */
const styles = StyleSheet.create({
	banner: { marginTop: Space.l, minHeight: 195 },
	dots: { bottom: 0, left: 0, pointerEvents: 'none', position: 'absolute', right: 0 },
});

/**
 * The page's darkness is a second argument beside the app's colours, because one app theme shows
 * both kinds of page.
 */
const getStyles = themedStyle(Roles, (colors, isDark?: boolean) => {
	const text = {
		color: isDark ? Colors.white : colors.text,
		maxWidth: DeviceProfile.isPad ? 350 : undefined,
		textAlign: DeviceProfile.isPad ? 'center' : 'left',
	} as const;
	return StyleSheet.create({
		page: {
			alignItems: DeviceProfile.isPad ? 'center' : 'flex-start',
			flexGrow: 1,
			gap: Space.xs,
			minHeight: 195,
			paddingBottom: 24,
			paddingHorizontal: Space.l,
			paddingTop: Space.l,
		},
		title: { ...Typography.heading, ...text, fontFamily: Fonts.bold, textTransform: 'uppercase' },
		subtitle: { ...Typography.body2, ...text, lineHeight: 20 },
		highlight: {
			color: isDark ? Colors.white : Colors.greenishTeal,
			fontFamily: Fonts.bold,
		},
		/** Leaves the corner free for the picture. */
		foot: { flexGrow: 1, justifyContent: 'center', marginRight: DeviceProfile.isPad ? 0 : 60 },
		cta: isDark
			? { backgroundColor: Colors.white, borderRadius: Radius.medium, height: 36 }
			: { height: 36 },
		ctaText: {
			color: isDark ? Colors.curiousBlue : colors.accent,
			fontFamily: Fonts.bold,
			paddingHorizontal: isDark ? 14 : 0,
		},
		picture: { bottom: 20, position: 'absolute', right: 20 },
	});
});
