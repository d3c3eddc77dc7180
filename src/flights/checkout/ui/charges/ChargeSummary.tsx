/*
 * Shows a trip with its charges in two places: as a screen of its own, fed by route params, and as
 * part of the checkout, fed by props. Both go through `ChargeSummary`, which sets the currency
 * context from its own info, so its content doesn't depend on the currency around it. The
 * itinerary takes a few fields, while the footer gets the whole info to work out its rows.
 */
import type { RouteProp } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { UserCurrencyContext } from '@/contexts/session';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Itinerary } from '@/ui/flights/itinerary/Itinerary';
import { useBottomInset } from '@/ui/screen/useBottomInset';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { ChargeSummaryInfo } from '../../model/ChargeSummaryInfo';
import type { FlightCheckoutRoutes } from '../../routes';
import { ChargeSummaryFooter } from './ChargeSummaryFooter';

export function ChargeSummaryScreen({
	route,
}: {
	route: RouteProp<FlightCheckoutRoutes, 'ChargeSummary'>;
}) {
	const styles = getStyles(useTheme());
	// `paddingBottom` overrides the bottom part of `padding` in `content`, so the usual space is
	// added to the inset here. With an inset of 34 the padding is `Space.m` plus 34.
	const paddingBottom = Space.m + useBottomInset();
	return (
		<ScrollView contentContainerStyle={[styles.content, { paddingBottom }]} style={styles.screen}>
			<ChargeSummary {...route.params} />
		</ScrollView>
	);
}

/** The trip and its price, row by row. A screen, and on tablets a column of the checkout. */
export function ChargeSummary(info: ChargeSummaryInfo) {
	const styles = getStyles(useTheme());
	const { currencyContext, hasNoPlaneChangeStop, trip, fareClass, passengers } = info;
	return (
		<UserCurrencyContext value={currencyContext}>
			{hasNoPlaneChangeStop && (
				<Text style={styles.note}>
					{LocalizedStrings.flights.booking.stopWithoutChangingPlanesNote}
				</Text>
			)}
			<View style={styles.card}>
				<Itinerary disableSectionToggle fareClass={fareClass} passengers={passengers} trip={trip} />
			</View>
			<ChargeSummaryFooter {...info} />
		</UserCurrencyContext>
	);
}

/**
 * `overflow: 'hidden'` on the card clips the itinerary, which would otherwise cover the rounded
 * corners.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { backgroundColor: colors.page },
		/** On wide screens the content is a centred column. */
		content: { alignSelf: 'center', maxWidth: 700, padding: Space.m, width: '100%' },
		note: {
			...Typography.body,
			backgroundColor: colors.guarantee,
			borderRadius: Radius.medium,
			color: colors.text,
			lineHeight: 20,
			marginBottom: Space.m,
			overflow: 'hidden',
			padding: Space.m,
			textAlign: 'center',
		},
		card: { borderRadius: Radius.large, marginBottom: Space.m, overflow: 'hidden' },
	}),
);
