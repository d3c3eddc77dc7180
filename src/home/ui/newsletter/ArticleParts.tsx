/*
 * Draws the larger parts of a newsletter article: the headline over a picture, a sideways row of
 * captioned pictures, and the entries marked by icons or numbers. Each takes the whole item and
 * reads its fields directly or through model functions that return a list. Picture sizes follow
 * the window, and the column width exported here is also the limit for the article's text, so that
 * pictures and text line up on wide screens.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { behindContent } from '@/ui/images/Picture';
import { RemoteImage } from '@/ui/remoteImages/RemoteImage';
import { Shimmer } from '@/ui/screen/Shimmer';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { entriesOf, highlightsOf } from '../../model/newsletter/article';
import type { NewsletterItem } from '../../model/newsletter/NewsletterItem';

type Props = { item: NewsletterItem };

/** Maximum width of the text in points, for tablets. */
export const COLUMN = 640;

/** The space on either side of the column in a window of this width. */
export const besideColumn = (windowWidth: number) => Math.max(0, (windowWidth - COLUMN) / 2);

/** The share of the window's height. */
const HERO = 251 / 647;

/** The headline on the article's picture. */
export function Hero({ item, isListicle }: Props & { isListicle: boolean }) {
	const styles = getStyles(useTheme());
	// The hero scales with the window: at a height of 800 points it is floor(800 * 251 / 647) =
	// 310. Its children are drawn in order, picture, gradient, then texts, so the gradient darkens
	// the picture but not the words.
	const { height } = useWindowDimensions();
	return (
		<View style={[styles.hero, { height: Math.floor(height * HERO) }]}>
			<RemoteImage
				animated
				forceHeight={false}
				showLoading={false}
				style={behindContent}
				url={item.hero_Image ?? undefined}
			/>
			<LinearGradient colors={shade} style={StyleSheet.absoluteFill} />
			<Text accessibilityRole="header" style={styles.headline}>
				{item.headlineH1}
			</Text>
			{isListicle && !!item.subheadH2 && <Text style={styles.subhead}>{item.subheadH2}</Text>}
		</View>
	);
}

/** Keeps the headline readable on any picture. */
const shade = ['rgba(0, 0, 0, 0.25)', Colors.black50] as const;

/** A horizontal list of pictures with captions. */
export function Highlights({ item }: Props) {
	const styles = getStyles(useTheme());
	const window = useWindowDimensions();
	// In a window 390 points wide a picture is 234 wide and 163 high, and the padding is just
	// Space.l. At 800 points the column leaves 80 on either side, which is added to it.
	const width = Math.floor(window.width * 0.6);
	// Aligns the first picture with the text.
	const paddingHorizontal = Space.l + besideColumn(window.width);
	const highlights = highlightsOf(item);
	// This return has to stay after the hooks, which must run in the same order on every render.
	// An article without highlights leaves no empty row.
	if (highlights.length === 0) return null;
	return (
		<ScrollView
			contentContainerStyle={[styles.highlights, { paddingHorizontal }]}
			horizontal
			showsHorizontalScrollIndicator={false}
		>
			{highlights.map(({ image, text }) => (
				<View key={image} style={[styles.highlight, { width }]}>
					<RemoteImage
						animated
						forceHeight={false}
						height={Math.floor(width * 0.7)}
						loader={<Shimmer />}
						style={styles.picture}
						url={image}
						width={width}
					/>
					<Text style={styles.text}>{text}</Text>
				</View>
			))}
		</ScrollView>
	);
}

/** The items of a listicle. */
export function Entries({ item }: Props) {
	const styles = getStyles(useTheme());
	// An entry with no icon, or an empty one, shows its position instead: the third entry gets 3
	// even if the first two have icons. Only these numbers get the coloured badge. Titles are the
	// keys, so they need to differ within an article.
	return (
		<View style={styles.entries}>
			{entriesOf(item).map(({ icon, title, text }, index) => (
				<View key={title} style={styles.entry}>
					<View style={[styles.mark, !icon && styles.badge]}>
						<Text style={icon ? styles.icon : styles.number}>{icon || index + 1}</Text>
					</View>
					<View style={styles.words}>
						<Text style={styles.title}>{title}</Text>
						<Text style={styles.text}>{text}</Text>
					</View>
				</View>
			))}
		</View>
	);
}

/**
 * The badge radius is half the mark's size of 32, which makes it a circle.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		hero: {
			alignItems: 'center',
			backgroundColor: colors.headerBar,
			gap: Space.s,
			justifyContent: 'center',
			paddingHorizontal: Space.xl,
		},
		headline: {
			color: Colors.white,
			fontFamily: Fonts.bold,
			fontSize: 28,
			lineHeight: 34,
			textAlign: 'center',
		},
		subhead: { ...Typography.heading, color: Colors.white, textAlign: 'center' },
		highlights: { gap: 10, paddingTop: Space.m },
		highlight: { gap: Space.s },
		picture: { borderRadius: Radius.large },
		text: { ...Typography.body2, color: colors.text, lineHeight: 20 },
		entries: { gap: 10 },
		entry: { flexDirection: 'row', gap: Space.m, paddingVertical: Space.xs },
		mark: { alignItems: 'center', height: 32, justifyContent: 'center', width: 32 },
		badge: { backgroundColor: Colors.purple, borderRadius: 16 },
		icon: { color: colors.text, fontSize: 22, lineHeight: 30 },
		number: { ...Typography.body, color: Colors.white },
		words: { flex: 1, gap: Space.xs },
		title: { ...Typography.heading, color: colors.text },
	}),
);
