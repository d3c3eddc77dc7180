/*
 * Draws one newsletter as a tappable row with a ringed picture, a headline, an optional subheading
 * and date, and a chevron. The ring stays transparent until the picture has loaded or failed, and
 * then takes its colour for good. The height comes from the list, which computes its scroll
 * offsets from the same number.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { AnimatedTouchableOpacity } from '@/ui/buttons/AnimatedTouchableOpacity';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { RemoteImage } from '@/ui/remoteImages/RemoteImage';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { NewsletterItem } from '../../model/newsletter/NewsletterItem';

interface Props {
	item: NewsletterItem;
	/**
	 * Has to match the length that the list gives in getItemLayout, or rows and offsets drift
	 * apart.
	 */
	height: number;
	onPress: () => void;
	testID: string;
}

export function NewsletterListItem({ item, height, onPress, testID }: Props) {
	const styles = getStyles(useTheme());
	const { headlineH1, subheadH2, hero_Image, Date: released } = item;
	// Without a picture there is nothing to wait for, so the ring is coloured from the first
	// render.
	const [isSettled, setSettled] = useState(!hero_Image);
	const settle = () => setSettled(true);
	// A missing date is parsed as '' and gives NaN, just like an unreadable one, and the line is
	// left out. Otherwise the first ten characters are formatted: '2024-05-01T10:00:00Z' becomes
	// '2024-05-01'.
	const hasDate = !Number.isNaN(Date.parse(released ?? ''));
	return (
		<AnimatedTouchableOpacity onPress={onPress} style={[styles.row, { height }]} testID={testID}>
			<View style={[styles.ring, isSettled && styles.settledRing]}>
				<RemoteImage
					animated
					defaultImage={Images.newsletter.placeholder}
					forceHeight={false}
					onImageLoaded={settle}
					onImageURLFailure={settle}
					showLoading={false}
					style={styles.picture}
					url={hero_Image ?? undefined}
				/>
			</View>
			<View style={styles.texts}>
				<Text numberOfLines={1} style={styles.title}>
					{headlineH1}
				</Text>
				{!!subheadH2 && (
					<Text numberOfLines={2} style={styles.subtitle}>
						{subheadH2}
					</Text>
				)}
				{hasDate && (
					<Text numberOfLines={1} style={styles.time}>
						{DateFormatter.newsletterArticleDate((released ?? '').slice(0, 10))}
					</Text>
				)}
			</View>
			<Picture source={Images.search.chevron} />
		</AnimatedTouchableOpacity>
	);
}

/**
 * The ring measures 50 + 2 × 2 padding + 2 × 2 border = 58 points, so a radius of 29 makes it a
 * circle. Its transparent border already takes up space, so colouring it moves nothing.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		row: {
			alignItems: 'center',
			borderBottomColor: colors.line,
			borderBottomWidth: StyleSheet.hairlineWidth,
			flexDirection: 'row',
			gap: Space.m,
			paddingHorizontal: Space.l,
		},
		ring: { borderColor: 'transparent', borderRadius: 29, borderWidth: 2, padding: 2 },
		settledRing: { borderColor: Colors.ultramarineBlue },
		picture: { borderRadius: 25, height: 50, width: 50 },
		texts: { flex: 1, gap: 2 },
		title: { ...Typography.body2, color: colors.text },
		subtitle: { ...Typography.body, color: colors.text, fontFamily: Fonts.bold },
		time: { ...Typography.label, color: colors.mutedText },
	}),
);
