/*
 * Draws the cards about one winner: the route, three amounts, and a few facts as tags. Each
 * exported card takes an optional winner and keeps its frame without one, so the parent can render
 * the same tree during loading and the content then fades in where it belongs. The delays form one
 * sequence across the cards: 40 for the route, 160 and 200 for the costs, and 240 or more for the
 * tags. A change to one of them shifts its place in that sequence.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { Passengers } from '@/core/passengers/Passengers';
import { writtenNumber } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { FadeIn } from '@/ui/motion/FadeIn';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';
import { Shimmer } from '@/ui/screen/Shimmer';
import { FittedText } from '@/ui/text/FittedText';
import { keptForScreenReaders } from '@/ui/text/keptForScreenReaders';
import { Colors } from '@/ui/theme/Colors';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import {
	percentSaved,
	type TopSavingsWinner,
	type WinnerStop,
} from '../../../model/deals/TopSavingsWinner';

const { topSavings: texts } = LocalizedStrings.dashboard;

/** Without a winner the cards are placeholders. */
interface Props {
	winner?: TopSavingsWinner;
}

/** Fades in after its delay, the upper parts first. */
const FadeInContent = ({ delay, children }: { delay: number; children: ReactNode }) => (
	<FadeIn delay={delay} duration={220} style={{ maxWidth: '100%' }}>
		{children}
	</FadeIn>
);

/**
 * For example "Boston (BOS)".
 */
const nameOf = ({ city, code }: WinnerStop) => `${city} (${code})`;

/** Where the winner flew, and where the ticket ended. */
export function WinnerItinerary({ winner }: Props) {
	// The plane stands between the two places that were flown; the ticketed place follows, struck
	// out. A screen reader can't convey the line through the text, so `aria-hidden` keeps that
	// name from sounding like a part of the trip.
	const styles = getStyles(useTheme());
	return (
		<View style={[styles.card, styles.itinerary]}>
			{winner ? (
				<FadeInContent delay={40}>
					<View style={styles.route}>
						<Text style={styles.place}>{nameOf(winner.source)}</Text>
						<Picture size={18} source={Images.dashboard.plane} />
						<Text style={styles.place}>{nameOf(winner.stop)}</Text>
						<View style={styles.unflown}>
							<Picture size={16} source={Images.dashboard.topSavingsTarget} />
							<Text aria-hidden style={[styles.place, styles.struckOut]}>
								{nameOf(winner.ticketed)}
							</Text>
						</View>
					</View>
				</FadeInContent>
			) : (
				<>
					<View style={styles.line}>
						<Shimmer />
					</View>
					<View style={[styles.line, styles.shortLine]}>
						<Shimmer />
					</View>
				</>
			)}
		</View>
	);
}

/** The usual price, the saving and the price paid. */
export function WinnerCosts({ winner }: Props) {
	// `cost` is what the winner paid, so the usual price has to come from `cost` and `savings`
	// together. With a cost of 120 and savings of 80, the first card gets both and shows the price
	// before the saving, 200; the second shows 80 and the last 120.
	const styles = getStyles(useTheme());
	// Without a winner the prices and the note are undefined, so the cards show just their
	// pictures and titles.
	return (
		<View style={styles.costs}>
			<View style={styles.pair}>
				<Cost
					delay={160}
					image={Images.dashboard.topSavingsBill}
					price={winner?.cost}
					saving={winner?.savings}
					title={texts.originalCost}
				/>
				<Cost
					delay={160}
					image={Images.dashboard.topSavingsWallet}
					note={winner && texts.percentOff(percentSaved(winner))}
					price={winner?.savings}
					title={texts.amountSaved}
				/>
			</View>
			<Cost
				delay={200}
				image={Images.dashboard.topSavingsCheck}
				isBest
				price={winner?.cost}
				title={texts.newCost}
			/>
		</View>
	);
}

interface CostProps {
	title: string;
	image: PictureSource;
	/** US dollars. */
	price?: number;
	/** Shows the price before it. */
	saving?: number;
	/**
	 * Small text beside the price; an empty one is left out.
	 */
	note?: string;
	/**
	 * Gives the card its own background and light-on-colour text, and lets it take a full row
	 * instead of half of one.
	 */
	isBest?: boolean;
	/**
	 * Applies to the price; the note has a fixed delay of 200.
	 */
	delay: number;
}

/**
 * One amount with its picture and title. The price is compared with undefined so that a price of 0
 * is still shown. `!!note` turns an empty string into false, because React Native can't render a
 * bare string outside a Text.
 */
function Cost({ title, image, price, saving, note, isBest, delay }: CostProps) {
	const styles = getStyles(useTheme());
	// The picture's tint is read from the text style, so both keep the same colour on the
	// highlighted card.
	return (
		<View
			{...keptForScreenReaders}
			style={[styles.card, styles.cost, isBest ? styles.bestCost : styles.halfCost]}
		>
			<Picture size={28} source={image} tint={isBest ? styles.onColor.color : undefined} />
			<View style={styles.amount}>
				<FittedText numberOfLines={2} style={[styles.label, isBest && styles.onColor]}>
					{title}
				</FittedText>
				<View style={styles.value}>
					{price !== undefined && (
						<FadeInContent delay={delay}>
							<PriceWithCurrencyText
								options={{ saving }}
								price={price}
								style={[styles.price, isBest && styles.onColor]}
							/>
						</FadeInContent>
					)}
					{!!note && (
						<FadeInContent delay={200}>
							<FittedText style={styles.note}>{note}</FittedText>
						</FadeInContent>
					)}
				</View>
			</View>
		</View>
	);
}

/** A short description of the winner. */
export function WinnerDetails({ winner }: Props) {
	// The tags appear one by one after the costs: the first at 40 * 6 = 240, the second at 280, a
	// fourth at 360. Each fact is its own key, so the texts have to differ. When the winner
	// changes, a fact with the same text keeps its element and a new one is mounted afresh.
	const styles = getStyles(useTheme());
	return (
		<View style={[styles.card, styles.details]}>
			<Text style={styles.heading}>{texts.travelerDetails}</Text>
			<View style={styles.tags}>
				{winner
					? factsOf(winner).map((fact, index) => (
							<FadeInContent delay={40 * (6 + index)} key={fact}>
								<Text style={styles.tag}>{fact}</Text>
							</FadeInContent>
						))
					: comingTags.map((width) => <View key={width} style={[styles.tag, { width }]} />)}
			</View>
		</View>
	);
}

/**
 * Widths of the empty tags shown during loading. They are also the keys, so no two may be equal.
 */
const comingTags = [74, 118, 102, 90];

/**
 * Lists the facts in the order of their tags.
 */
function factsOf({ age, passengers, miles, leadTime }: TopSavingsWinner) {
	const { metric } = DeviceProfile;
	// `miles` is converted for metric devices and rounded to a whole number: 1000 miles become
	// 1609 kilometres. The same flag goes to `texts.distance`, so the unit matches the number.
	const distance = writtenNumber(metric ? miles * 1.60934 : miles, { maximumFractionDigits: 0 });
	// The filter drops empty texts, which would otherwise show up as blank tags.
	return [
		texts.age(age),
		Passengers.getDescription(passengers, false),
		texts.distance(distance, metric),
		texts.leadTime(leadTime),
	].filter(Boolean);
}

/**
 * The minimum heights of `itinerary`, `value` and `tags` reserve room before the content is there,
 * so the cards grow little or not at all when it fades in. `amount` has a minimum width, which is
 * what forces the wrap in a narrow card.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		card: { backgroundColor: colors.surface, borderRadius: Radius.large, padding: Space.m },
		itinerary: { gap: Space.s, justifyContent: 'center', minHeight: 68 },
		route: {
			alignItems: 'center',
			columnGap: Space.s,
			flexDirection: 'row',
			flexWrap: 'wrap',
			justifyContent: 'center',
			rowGap: Space.xs,
		},
		unflown: { alignItems: 'center', flexDirection: 'row', gap: Space.s },
		place: { ...Typography.body, color: colors.text, lineHeight: 20 },
		struckOut: { color: colors.mutedText, textDecorationLine: 'line-through' },
		line: { alignSelf: 'center', height: 14, width: '100%' },
		shortLine: { width: '30%' },

		costs: { gap: Space.s },
		pair: { flexDirection: 'row', gap: Space.s },
		// On narrow phones the picture wraps above the amount.
		cost: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: Space.s },
		halfCost: { flex: 1 },
		bestCost: { backgroundColor: Colors.dezivuvidUvavi },
		onColor: { color: colors.textOnColor },
		amount: { flex: 1, gap: 2, minWidth: 88 },
		value: {
			alignItems: 'baseline',
			columnGap: 6,
			flexDirection: 'row',
			flexWrap: 'wrap',
			minHeight: 24,
		},
		label: { ...Typography.label, color: colors.mutedText },
		price: { ...Typography.price, color: colors.text },
		note: { ...Typography.caption, color: colors.success },

		details: { gap: Space.s },
		heading: { ...Typography.body, color: colors.text },
		tags: { flexDirection: 'row', flexWrap: 'wrap', gap: Space.s, minHeight: 56 },
		tag: {
			...Typography.caption,
			backgroundColor: colors.note,
			borderRadius: 12,
			color: colors.text,
			minHeight: 24,
			overflow: 'hidden',
			paddingHorizontal: 10,
			paddingVertical: Space.xs,
		},
	}),
);
