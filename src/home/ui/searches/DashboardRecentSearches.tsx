/*
 * Lists recent flight, hotel and car searches, each with a button that runs it again. The rows
 * arrive with their title and description ready for display, and with the stored search in meta. A
 * tap passes the row to the function from useOpenSearch, which records it and then picks the
 * destination by type. With no searches the section renders nothing, not even its heading.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { FareClassDefaultForSearch } from '@/core/passengers/FareClass';
import { Passengers } from '@/core/passengers/Passengers';
import { openCarSearchBrowser } from '@/core/searches/partnerSites';
import { repeatedFlightSearch, repeatedHotelSearch } from '@/core/searches/RecentSearch';
import type { SearchRow } from '@/core/searches/searchRows';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { useOpenHotels } from '@/navigation/useOpenHotels';
import { useRecentSearches } from '@/queries/useRecentSearches';
import { Button } from '@/ui/buttons/Button';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { SectionProps } from '../dashboard/SectionProps';

const { title, cta } = LocalizedStrings.dashboard.recent;
const { FLIGHTS, HOTELS, CARS } = SuggestionsViewType;
/**
 * Kept outside the component, so that the hook receives the same array on every render.
 */
const allKinds = [FLIGHTS, HOTELS, CARS];

/** The latest searches; a tap repeats them. */
export function DashboardRecentSearches({ maxItems = 0 }: Pick<SectionProps, 'maxItems'>) {
	const styles = getStyles(useTheme());
	// A missing maxItems reaches the hook as 0.
	const searches = useRecentSearches(allKinds, maxItems);
	const open = useOpenSearch();
	// Has to stay below the hooks, because the number of searches can change between renders.
	if (searches.length === 0) return null;
	return (
		<View style={styles.panel}>
			<Text accessibilityRole="header" style={styles.heading}>
				{title}
			</Text>
			{searches.map((search, index) => (
				<View key={search.key} style={[styles.row, index > 0 && styles.lined]}>
					<Picture size={24} source={iconOf(search)} />
					<View style={styles.texts}>
						<Text numberOfLines={2} style={styles.title}>
							{search.title}
						</Text>
						<Text numberOfLines={2} style={styles.dates}>
							{search.desc}
						</Text>
					</View>
					<Button
						isPrimary={false}
						onPress={() => open(search)}
						style={styles.button}
						text={cta}
						textStyle={styles.buttonText}
					/>
				</View>
			))}
		</View>
	);
}

/**
 * Any type other than hotel and car gets the flight icon.
 */
function iconOf({ type }: SearchRow) {
	if (type === 'hotel') return Images.search.icoHotel;
	return type === 'car' ? Images.search.icoCars : Images.search.icoFlights;
}

/** Repeats a search unchanged. */
function useOpenSearch() {
	const navigation = useAppNavigation();
	const openHotels = useOpenHotels();
	// The three types store different data in meta, so type has to be checked before meta is used.
	// A row of another type is recorded but opens nothing.
	return ({ type, meta }: SearchRow) => {
		// Recorded before navigating, with the type, so that the event doesn't depend on which
		// branch follows.
		AnalyticsHelper.addTapButtonEvent('open_search', 'DashboardRecentSearches', { type });
		if (type === 'flight') {
			// Created on each tap, so that no two repeated searches share one Passengers object.
			const usual = { passengers: new Passengers(), fareClass: FareClassDefaultForSearch };
			navigation.navigate('Flights', repeatedFlightSearch(meta, usual));
		} else if (type === 'hotel') {
			openHotels(repeatedHotelSearch(meta));
		} else if (type === 'car') {
			// Car searches come in two shapes. One that has the key pickup_city opens in the
			// browser, and any other becomes the params of the car list as it is. The check looks
			// for the key and not its value, so a pickup_city of null also leads to the browser.
			if ('pickup_city' in meta) openCarSearchBrowser(meta);
			else navigation.navigate('Cars', { screen: 'CarsList', params: meta });
		}
	};
}

/**
 * The button takes at most 45% of the row, which leaves the texts room to wrap to two lines. The
 * line belongs to the top of a row and the first row goes without, so lines appear only between
 * rows.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		panel: {
			backgroundColor: colors.surface,
			borderRadius: Radius.large,
			marginHorizontal: Space.l,
			marginTop: Space.l,
			paddingHorizontal: Space.m,
			paddingTop: Space.m,
		},
		heading: { ...Typography.title, color: colors.text },
		row: {
			alignItems: 'center',
			flexDirection: 'row',
			gap: Space.m,
			minHeight: 68,
			paddingVertical: Space.s,
		},
		lined: { borderTopColor: colors.line, borderTopWidth: 1 },
		texts: { flex: 1, gap: 2 },
		title: { ...Typography.body, color: colors.text },
		dates: { ...Typography.label, color: colors.mutedText },
		button: { borderRadius: Radius.medium, maxWidth: '45%', minHeight: 36 },
		buttonText: { color: colors.accent, paddingHorizontal: Space.m },
	}),
);
