/*
 * Shows a strip of three tiles that lead to hotel deals, favorites and discovery. Each handler
 * first records the tap and then opens its destination. Only hotel deals has to choose: it
 * searches the city that belongs to the user's airport, or lets the user pick a place if there is
 * no such city. The tiles share one component, which sets their width by device.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useLocationContext } from '@/contexts/location';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { mapAirportToHotelCity } from '@/core/places/pickedPlaces';
import { hotelSearchIn } from '@/core/searches/HotelSearch';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { useOpenHotels } from '@/navigation/useOpenHotels';
import { AnimatedTouchableOpacity } from '@/ui/buttons/AnimatedTouchableOpacity';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { FittedText } from '@/ui/text/FittedText';
import { raisedCard } from '@/ui/theme/raisedCard';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { useOpenAnywhere } from '../useOpenAnywhere';

const { hotelDeals, favorites, discover } = LocalizedStrings.dashboard.shortcuts;

/**
 * Gives the taps of all tiles the same source, so that they differ only by name.
 */
const recordTap = (name: string) => AnalyticsHelper.addTapButtonEvent(name, 'DashboardShortcuts');

/** Buttons for common tasks. */
export function DashboardShortcuts() {
	const styles = getStyles(useTheme());
	const navigation = useAppNavigation();
	const openHotels = useOpenHotels();
	const openAnywhere = useOpenAnywhere();
	// Undefined if there is no location context, which openHotelDeals treats like a missing
	// airport.
	const airport = useLocationContext()?.airport;

	// Read at the time of the tap: the airport may still be missing when the tiles first appear,
	// and a later render brings it in.
	const openHotelDeals = () => {
		recordTap('open_hotel_deals');
		// Falsy both without an airport and when the airport maps to no city. Either way the tap
		// ends in the hotel search screen, so the tile is never dead.
		const city = airport && mapAirportToHotelCity(airport);
		if (city) openHotels(hotelSearchIn(city));
		else navigation.navigate('Search', { viewType: SuggestionsViewType.HOTELS });
	};
	const openFavorites = () => {
		recordTap('open_favorites');
		navigation.navigate('Favorites');
	};
	const openDiscovery = () => {
		recordTap('open_discovery');
		openAnywhere();
	};
	return (
		<ScrollView
			contentContainerStyle={styles.tiles}
			horizontal
			showsHorizontalScrollIndicator={false}
			style={styles.row}
		>
			<Tile image={Images.dashboard.shortcutDeals} onPress={openHotelDeals} title={hotelDeals} />
			<Tile image={Images.dashboard.shortcutFavorites} onPress={openFavorites} title={favorites} />
			<Tile image={Images.dashboard.shortcutDiscover} onPress={openDiscovery} title={discover} />
		</ScrollView>
	);
}

function Tile({
	title,
	image,
	onPress,
}: {
	title: string;
	image: PictureSource;
	onPress: () => void;
}) {
	const styles = getStyles(useTheme());
	// On an iPad the tiles share the window: at a width of 810 each gets floor(760 / 3) = 253
	// points, so three tiles and two gaps of 5 take 769 and leave 41 for the sides. Elsewhere a
	// tile is 144 wide, and three of them with two gaps of 10 need 452 points, so the row scrolls
	// on a phone 390 points wide.
	const { width } = useWindowDimensions();
	return (
		<AnimatedTouchableOpacity
			onPress={onPress}
			style={[styles.tile, { width: DeviceProfile.isPad ? Math.floor((width - 50) / 3) : 144 }]}
		>
			<Picture source={image} />
			<View style={styles.title}>
				<FittedText style={styles.titleText}>{title}</FittedText>
			</View>
		</AnimatedTouchableOpacity>
	);
}

/**
 * Without flexGrow: 0 the scroll view could stretch to fill free height. The title is stretched
 * because the tile centres its children, and the text needs the full width to be fitted into.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		row: { flexGrow: 0, marginTop: Space.l },
		tiles: {
			gap: DeviceProfile.isPad ? 5 : 10,
			paddingHorizontal: Space.l,
			paddingVertical: Space.xs,
		},
		tile: {
			alignItems: 'center',
			...raisedCard(colors),
			gap: Space.s,
			height: 113,
			justifyContent: 'center',
		},
		title: { alignSelf: 'stretch', paddingHorizontal: Space.s },
		titleText: { ...Typography.body, color: colors.text, textAlign: 'center' },
	}),
);
