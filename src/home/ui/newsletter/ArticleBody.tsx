/*
 * Lays out a newsletter article as either a listicle or a plain text, picked by the item's type.
 * The offers are requested once at the top; the resulting fare yields the flight link for both the
 * upper button and the offers at the end. Both report presses through one function, which records
 * the tap and opens the link.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { links } from '@/platform/links/links';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { Space } from '@/ui/theme/theme';
import { useArticleDeals } from '../../data/useArticleDeals';
import { cleanText, flightLink } from '../../model/newsletter/article';
import type { NewsletterItem } from '../../model/newsletter/NewsletterItem';
import { ArticleDeals } from './ArticleDeals';
import { COLUMN, Entries, Hero, Highlights } from './ArticleParts';
import { Paragraph } from './Paragraph';

/** The article in one of two layouts, followed by a flight and a hotel at its destination. */
export function ArticleBody({ item }: { item: NewsletterItem }) {
	const deals = useArticleDeals(item);
	const { origin, destination, fare, isFareLoading } = deals;

	/** Links of the app itself are sent back to it. */
	const open = (type: 'header' | 'flights' | 'hotels', link: string) => {
		AnalyticsHelper.addTapButtonEvent('cta', 'NewsletterArticle', { id: item.id, type });
		// A link that fails to open is ignored, so the rejected promise doesn't surface as an
		// unhandled one.
		links.open(link).catch(() => {});
	};
	// Undefined until there is a fare, since the link needs its departure date.
	const flights = fare && flightLink(origin.code, destination.code, fare.departureDate);

	// One element for two places: below the introduction in a plain article, near the end in a
	// listicle. An item without a button text gets neither button nor reserved space, and the
	// space goes away if loading ends without a fare.
	const upperButton = !!item.upper_CTA && (isFareLoading || flights) && (
		// Keeps the space free, so that the content below doesn't move when the dates have loaded.
		<View style={styles.buttonPlace}>
			{flights && (
				<Button
					onPress={() => open('header', flights)}
					style={ButtonShape.big}
					text={item.upper_CTA}
				/>
			)}
		</View>
	);
	const isListicle = item.Type === 'Listicle';
	return (
		<View>
			<Hero isListicle={isListicle} item={item} />
			<View style={styles.column}>
				{isListicle ? (
					<>
						<Paragraph isCentered isHeading text={item.body_Head} />
						<Paragraph isCentered text={item.body_Subhead} />
					</>
				) : (
					<>
						<Paragraph text={cleanText(item.intro_Para)} />
						{upperButton}
						<Paragraph isHeading text={item.section_Head} />
					</>
				)}
			</View>
			{!isListicle && <Highlights item={item} />}
			<View style={styles.column}>
				<Paragraph isHeading text={item.body_Suhead_2} />
				<Entries item={item} />
				{isListicle && (
					<>
						<Paragraph isCentered text={item.header_Upper_CTA} />
						{upperButton}
					</>
				)}
				<ArticleDeals {...deals} flights={flights} item={item} onOpen={open} />
			</View>
		</View>
	);
}

const styles = StyleSheet.create({
	column: {
		alignSelf: 'center',
		gap: Space.m,
		maxWidth: COLUMN,
		paddingHorizontal: Space.l,
		paddingTop: Space.l,
		width: '100%',
	},
	buttonPlace: { minHeight: ButtonShape.big.height },
});
