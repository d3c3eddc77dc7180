/*
 * Lays out the content of a story about an activity: a square picture with an optional ribbon,
 * then name, rating, price and description. Picture size and layout both follow the window, so
 * that the text still fits below the picture on small screens. The colours are fixed and don't
 * depend on the theme.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';
import { StarImage } from '@/ui/rating/UserRating';
import { RemoteImage } from '@/ui/remoteImages/RemoteImage';
import { Colors } from '@/ui/theme/Colors';
import { normalizeFontSize } from '@/ui/theme/Style';
import { Fonts, Radius, Space, Typography } from '@/ui/theme/theme';
import type { ActivityStoryPayload } from '../../../model/stories/StoryGroup';

interface Props {
	imageUrl: string;
	payload: ActivityStoryPayload;
	/** Distance from the top, below the name of the place. */
	top: number;
}

/** An activity with its own picture. */
export function ActivityStoryPayloadView({ imageUrl, payload, top }: Props) {
	const window = useWindowDimensions();
	// A rating is shown only if both stars and ratings are present, and 0 counts as present. The
	// badge is turned into a boolean first, because React Native doesn't accept a bare empty
	// string inside a View.
	const { name, description, badge, stars, ratings, price } = payload;
	// The smaller of 90% of the width and 45% of the height. A window of 390 × 844 gives 351 from
	// its width, and one of 375 × 667 gives about 300 from its height.
	const size = Math.min(0.9 * window.width, 0.45 * window.height);
	// True if the window makes normalizeFontSize shrink a size of 10. Rating and price then share
	// a row and the description stops after three lines; otherwise they are stacked and the
	// description is shown in full.
	const isCompact = normalizeFontSize(10, window) < 10;
	return (
		<View style={[styles.card, { paddingTop: top + Space.s }]}>
			<View style={styles.picture}>
				<RemoteImage
					forceHeight={false}
					height={size}
					resizeMode="contain"
					spinnerDotsColor={Colors.white}
					style={styles.image}
					url={imageUrl}
					width={size}
				/>
				{!!badge && <Badge text={badge} />}
			</View>
			<Text numberOfLines={2} style={styles.name}>
				{name}
			</Text>
			<View style={isCompact && styles.row}>
				{stars != null && ratings != null && (
					<View style={styles.rating}>
						<StarImage stars={stars} />
						<Text style={styles.text}>{LocalizedStrings.dashboard.stories.reviews(ratings)}</Text>
					</View>
				)}
				<PriceWithCurrencyText
					price={price}
					style={styles.price}
					transformPrice={LocalizedStrings.flights.booking.fareClasses.amountPerPerson}
				/>
			</View>
			<Text numberOfLines={isCompact ? 3 : undefined} style={styles.text}>
				{description}
			</Text>
		</View>
	);
}

/** A ribbon around the edge of the picture. */
const Badge = ({ text }: { text: string }) => (
	<View style={styles.badge}>
		<Text numberOfLines={1} style={styles.badgeText}>
			{text}
		</Text>
		<View style={styles.fold} />
	</View>
);

/** Points by which the ribbon extends beyond the picture. */
const OUT = 5;

/**
 * The ribbon reaches OUT points past the picture's right edge, and the fold fills the space under
 * that overhang. The fold is a box without content whose left border is coloured and whose bottom
 * border is transparent, which leaves a triangle of 5 × 5 points. The ribbon's lower right corner
 * isn't rounded, so that the two meet without a gap.
 */
const styles = StyleSheet.create({
	card: {
		alignSelf: 'center',
		flex: 1,
		gap: Space.s,
		marginHorizontal: normalizeFontSize(20),
		maxWidth: 600,
	},
	picture: { alignSelf: 'center', marginBottom: Space.s },
	image: { borderRadius: Radius.medium, boxShadow: '0 4px 20px rgba(0, 0, 0, 0.4)' },
	name: { ...Typography.title, color: Colors.white },
	row: {
		alignItems: 'center',
		flexDirection: 'row',
		gap: Space.m,
		justifyContent: 'space-between',
	},
	rating: { alignItems: 'center', flexDirection: 'row', gap: Space.s },
	text: { ...Typography.body2, color: Colors.white, lineHeight: 20 },
	price: { ...Typography.heading, color: Colors.white, fontFamily: Fonts.bold },
	badge: {
		backgroundColor: Colors.white,
		borderTopLeftRadius: Radius.small,
		borderTopRightRadius: Radius.small,
		borderBottomLeftRadius: Radius.small,
		maxWidth: '80%',
		paddingHorizontal: Space.m,
		paddingVertical: 6,
		position: 'absolute',
		right: -OUT,
		top: 20,
	},
	badgeText: { ...Typography.caption, color: Colors.marine },
	fold: {
		borderColor: 'transparent',
		borderLeftColor: Colors.greyish,
		borderLeftWidth: OUT,
		borderBottomWidth: OUT,
		bottom: -OUT,
		position: 'absolute',
		right: 0,
	},
});
