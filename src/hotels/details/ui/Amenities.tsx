/*
 * Shows a hotel's amenities in two forms: a short strip of pictures and a vertical list that can
 * be expanded. Both look up pictures and titles by amenity code and share one themed style sheet.
 * They differ for codes without a picture: the strip drops them, while the list keeps the row for
 * its text.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { amenityTitle } from '@/hotels/results/model/filters/filterKeys';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { FittedText } from '@/ui/text/FittedText';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { MoreButton } from './MoreButton';

/**
 * Partial, so the compiler treats a lookup as possibly undefined.
 */
const pictures: Readonly<Partial<Record<number, PictureSource>>> = Images.hotels.amenities;

/** The first amenities as pictures. Those that the app has no picture for are left out. */
export function AmenityStrip({ codes }: { codes: readonly number[] }) {
	const { width, fontScale } = useWindowDimensions();
	const styles = getStyles(useTheme());
	// Cuts to four before filtering, so an unknown code among the first four leaves a gap that the
	// fifth doesn't fill: three items are shown.
	const known = codes.slice(0, 4).filter((code) => pictures[code]);
	// Has to come after the hooks above, which React expects to run on every render.
	if (known.length === 0) return null;
	// Four items fit the screen side by side: at a width of 390 each gets (390 - 10) / 4 = 95.
	// Wide screens stop at 100.
	const itemWidth = Math.min((width - 10) / 4, 100);
	return (
		<ScrollView
			contentContainerStyle={styles.strip}
			horizontal
			showsHorizontalScrollIndicator={false}
			style={{ minHeight: 60 * fontScale }}
		>
			{known.map((code) => (
				<View key={code} style={[styles.item, { width: itemWidth }]}>
					<Picture size={24} source={pictures[code]} tint={styles.icon.color} />
					<FittedText minimumFontScale={0.75} numberOfLines={3} style={styles.itemText}>
						{amenityTitle(String(code), {})}
					</FittedText>
				</View>
			))}
		</ScrollView>
	);
}

interface ListProps {
	/**
	 * Codes serve as React keys, so they must not repeat.
	 */
	codes: readonly number[];
	/** Labels for amenities that the app has no text for. */
	codesToTextMap: Readonly<Record<string, string>>;
}

/**
 * Up to six amenities are shown in full without a button. With seven, the seventh waits behind a
 * button whose text is given the total of 7, not the number hidden.
 */
const FIRST_ROWS = 6;

export function AmenitiesList({ codes, codesToTextMap }: ListProps) {
	// Once expanded, the slice below gets an undefined end and returns all codes.
	const [isExpanded, setExpanded] = useState(false);
	const styles = getStyles(useTheme());
	const { showLess, showMoreAmenities } = LocalizedStrings.hotel;
	return (
		<View style={styles.list}>
			{codes.slice(0, isExpanded ? undefined : FIRST_ROWS).map((code) => (
				<View key={code} style={styles.row}>
					<Picture size={20} source={pictures[code]} tint={styles.icon.color} />
					<Text style={styles.rowText}>{amenityTitle(String(code), codesToTextMap)}</Text>
				</View>
			))}
			{codes.length > FIRST_ROWS && (
				<MoreButton
					onPress={() => setExpanded(!isExpanded)}
					text={isExpanded ? showLess : showMoreAmenities(codes.length)}
				/>
			)}
		</View>
	);
}

/**
 * `icon` isn't applied as a style. It only carries the themed colour that the pictures take as
 * their tint.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		icon: { color: colors.text },
		strip: { flexGrow: 1, justifyContent: 'center' },
		item: { alignItems: 'center', gap: Space.xs, paddingHorizontal: Space.xs },
		itemText: { ...Typography.label, color: colors.text, textAlign: 'center' },
		list: { backgroundColor: colors.surface, gap: Space.m, padding: Space.l },
		row: { alignItems: 'center', flexDirection: 'row', gap: Space.m },
		rowText: { ...Typography.body2, color: colors.text, flex: 1, lineHeight: 20 },
	}),
);
