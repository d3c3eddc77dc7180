/*
 * Hands a fixed list of quotes to a card pager, along with functions that give the key and the
 * card for an item. The texts are plain English constants and don't pass through the localized
 * strings. The theme decides the card's colours, while its width and the gap are fixed numbers.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Radius, Roles, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { CardPager } from './CardPager';

/** Quotes from the app store. */
const reviews = [
	{
		name: 'window_seat_wanda',
		review:
			'I needed to get to Denver for a wedding and everything was over $400. Two minutes in this app and I had a seat for $172. The steps were clear from start to finish. My sister booked hers the same evening.',
	},
	{
		name: 'marcus.goes.places',
		review:
			'The fares here are lower than anything I find elsewhere, and I look a lot. Searching is quick and I can see at once which days are cheap. I have flown to Lisbon, Austin and Montreal this year for less than one trip used to cost me.',
	},
	{
		name: 'TwoKidsOneCarryOn',
		review:
			'Flying as a family was off the table until a friend showed me this. We found a weekend in San Diego within minutes. When I had a question, I got a real answer. We are already looking for the next one.',
	},
];

export function TestimonialsSection() {
	const styles = getStyles(useTheme());
	// The name doubles as the key, so a new quote needs a name that isn't in the list yet. The
	// quote mark takes its tint from the name's style, which keeps the two in one colour.
	return (
		<CardPager
			cardWidth={315}
			gap={16}
			items={reviews}
			keyOf={({ name }) => name}
			renderCard={({ name, review }) => (
				<View style={styles.card}>
					<Picture source={Images.guarantee.quote} style={styles.quote} tint={styles.name.color} />
					<Text style={styles.review}>{review}</Text>
					<Text style={styles.name}>{name}</Text>
				</View>
			)}
		/>
	);
}

/**
 * The minimum height keeps short quotes from making low cards; a longer text can still stretch its
 * card.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		card: {
			backgroundColor: colors.note,
			borderRadius: Radius.large,
			gap: 16,
			minHeight: 330,
			paddingBottom: 20,
			paddingHorizontal: 20,
			paddingTop: 36,
		},
		quote: { height: 42, width: 42 },
		review: { ...Typography.body2, color: colors.text, fontSize: 16, lineHeight: 22 },
		name: { ...Typography.label, color: colors.mutedText },
	}),
);
