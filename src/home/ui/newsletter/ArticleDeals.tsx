/*
 * Shows the offers at the end of an article: a flight, then a hotel, each with a placeholder while
 * it loads. The data and the flight link come from the parent, and presses go back to it with the
 * kind of offer and the link. Flight and hotel are judged separately, so one can appear while the
 * other is still loading or missing.
 */
import { StyleSheet, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { FlightPromo } from '@/ui/flights/FlightPromo';
import { HotelNewCell } from '@/ui/hotels/HotelNew';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { Space, Typography } from '@/ui/theme/theme';
import type { useArticleDeals } from '../../data/useArticleDeals';
import { hotelLink } from '../../model/newsletter/article';
import type { NewsletterItem } from '../../model/newsletter/NewsletterItem';
import { Paragraph } from './Paragraph';

const { deals: dealTexts, dashboard } = LocalizedStrings;

interface Props extends ReturnType<typeof useArticleDeals> {
	item: NewsletterItem;
	/** The link to the flight search. */
	flights: string | undefined;
	onOpen: (type: 'flights' | 'hotels', link: string) => void;
}

/** A flight to the article's destination, and a hotel for the same dates. */
export function ArticleDeals(props: Props) {
	const { item, origin, destination, fare, hotel, flights, onOpen } = props;
	const { isFareLoading, isHotelLoading } = props;
	// Without an airport code the flight counts as missing even if a fare has arrived, because the
	// promo is given that code for its image. The checks below compare with undefined, so a price
	// of 0 would still be shown.
	const price = destination.code ? fare?.bestPrice : undefined;
	// Don't show the heading without any offers.
	if (price === undefined && !hotel && !isFareLoading && !isHotelLoading) return null;
	const { cityId, name } = destination;
	// Needs both the city and the fare, so a hotel is shown without its button when either is
	// missing.
	const hotels = cityId && fare && hotelLink(cityId, name, fare);
	return (
		<>
			<Paragraph isHeading text={item.deals_Header} />
			{isFareLoading && <Coming title={dashboard.newsletter.loadingFlights} />}
			{price !== undefined && (
				<View style={styles.offer}>
					<Paragraph text={item.deals_Flight_Subhead} />
					<FlightPromo
						airportCodeForImage={destination.code}
						title={dealTexts.fromToLabel(origin.city, name)}
						totalPrice={price}
					/>
					{!!item.flight_CTA && flights && (
						<Button
							onPress={() => onOpen('flights', flights)}
							style={ButtonShape.big}
							text={item.flight_CTA}
						/>
					)}
				</View>
			)}
			{isHotelLoading && <Coming title={dashboard.newsletter.loadingHotels} />}
			{hotel && (
				<View style={styles.offer}>
					<Paragraph text={item.deals_Hotel_Subhead} />
					<HotelNewCell hotel={hotel} />
					{!!item.hotel_CTA && hotels && (
						<Button
							onPress={() => onOpen('hotels', hotels)}
							style={ButtonShape.big}
							text={item.hotel_CTA}
						/>
					)}
				</View>
			)}
		</>
	);
}

/**
 * Gives the loading screen a fixed height, so it takes up a limited slot in the article.
 */
const Coming = ({ title }: { title: string }) => (
	<View style={styles.coming}>
		<LoadingScreen title={title} titleStyle={styles.title} />
	</View>
);

const styles = StyleSheet.create({
	offer: { gap: Space.m, marginBottom: Space.m },
	coming: { height: 150 },
	title: { ...Typography.body2 },
});
