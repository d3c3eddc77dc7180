/*
 * Shows the search form as the header of a list, with suggested and recent searches below it. The
 * component gathers the facts from hooks, and `searchSections` decides which sections and rows
 * they give. Tapping a row hands it to the parent through `onSuggestionTap`; the one state kept
 * here is how many favorites are unfolded.
 */
import { type ReactElement, useState } from 'react';
import { SectionList, StyleSheet, Text, View } from 'react-native';
import { useAnnouncedValue } from '@/contexts/session';
import { useSwitch } from '@/contexts/useSwitch';
import { useToday } from '@/contexts/useToday';
import type { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { EVENTS_SEARCH_TRACKED } from '@/core/constants/topics';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import type { AirportInfo } from '@/core/location/LocationValue';
import type { PickedSearch } from '@/core/searches/SuggestionProps';
import type { SearchRow } from '@/core/searches/searchRows';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useRecentSearches } from '@/queries/useRecentSearches';
import { AnimatedTouchableOpacity } from '@/ui/buttons/AnimatedTouchableOpacity';
import { TextButton } from '@/ui/buttons/TextButton';
import { Header } from '@/ui/headers/Header';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { FadeIn } from '@/ui/motion/FadeIn';
import { FittedText } from '@/ui/text/FittedText';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { searchSections } from '../model/recentSearches/searchSections';
import { Suggestion } from './places/Suggestion';

type Props = {
	viewType: SuggestionsViewType;
	/** The airport near the user. */
	currentLocation?: AirportInfo | null;
	/**
	 * Receives the tapped row itself, whose `type` tells the parent what kind of search `meta`
	 * holds.
	 */
	onSuggestionTap: (picked: PickedSearch) => void;
	/** The search form, which scrolls with the list. */
	children: ReactElement;
};

const maxItems = 5;
/**
 * The number of favorites shown before the user asks for more; the rest wait behind the button in
 * the section footer.
 */
const favoritesAtFirst = DeviceProfile.isPad ? 3 : 1;
/**
 * Defined outside the component so that the hook gets the same function on each render.
 */
const readFavorites = () => LocalDataStorage.getFavorites();

/** A search form with recent and suggested searches below it. */
export function RecentSearches({ viewType, currentLocation, onSuggestionTap, children }: Props) {
	const styles = getStyles(useTheme());
	// With four upcoming favorites on a phone, one row and the button are shown. A tap sets the
	// count to infinity: the slice then takes all four, and as 4 > Infinity is false, the button
	// goes away. Nothing here folds them again.
	const [favoritesCount, setFavoritesCount] = useState(favoritesAtFirst);
	// Several hooks are called inside this object, so it must be built on every render, in the
	// same order. Putting it behind a condition or an early return would break React's rule for
	// hooks. A null location becomes undefined, the form in which `searchSections` expects a
	// missing airport.
	const sections = searchSections({
		viewType,
		hasCarsForm: useSwitch('isShowCarRentalAutocompleteEnabled'),
		recents: useRecentSearches([viewType], maxItems),
		favorites: useAnnouncedValue(EVENTS_SEARCH_TRACKED, readFavorites),
		favoritesCount,
		today: useToday(),
		airport: currentLocation ?? undefined,
	});
	// Passing the form as the list header lets both scroll as one. Taps are handled while the
	// keyboard is open, so picking a row doesn't take a first tap to close it. The footer button
	// depends on `isFolded`, which is set for the favorites; sections without it get no footer.
	return (
		<SectionList
			contentContainerStyle={styles.content}
			ItemSeparatorComponent={() => <View style={styles.line} />}
			keyboardShouldPersistTaps="handled"
			keyExtractor={({ key }) => key}
			ListHeaderComponent={children}
			renderItem={({ item }) => (
				<FadeIn delay={0}>
					{item.type === 'nearest' ? (
						<SuggestedHotelCell onPress={onSuggestionTap} row={item} />
					) : (
						<Suggestion onPress={onSuggestionTap} row={item} showChevron />
					)}
				</FadeIn>
			)}
			renderSectionFooter={({ section: { isFolded } }) =>
				isFolded ? (
					<TextButton
						onPress={() => setFavoritesCount(Number.POSITIVE_INFINITY)}
						style={styles.more}
						title={LocalizedStrings.search.button.viewMore}
					/>
				) : null
			}
			renderSectionHeader={({ section: { title } }) => <Header title={title} />}
			sections={sections}
			stickySectionHeadersEnabled
		/>
	);
}

/** Suggests a hotel for tonight in the user's city. */
function SuggestedHotelCell({
	row,
	onPress,
}: {
	/**
	 * A row of type 'nearest', whose description is the fixed label for tonight instead of dates.
	 */
	row: SearchRow;
	onPress: (row: SearchRow) => void;
}) {
	const styles = getStyles(useTheme());
	// The texts take the width left between icon and button, and the title is cut at one line, so
	// a long city name can't push the button out of the card.
	return (
		<AnimatedTouchableOpacity onPress={() => onPress(row)} style={styles.card}>
			<Picture size={14} source={Images.suggestions.currentLocationIcon} tint={Colors.clearBlue} />
			<View style={styles.texts}>
				<Text numberOfLines={1} style={styles.title}>
					{row.title}
				</Text>
				<FittedText style={styles.desc}>{row.desc}</FittedText>
			</View>
			<View style={styles.button}>
				<Text style={styles.buttonText}>{LocalizedStrings.search.button.checkPrices}</Text>
			</View>
		</AnimatedTouchableOpacity>
	);
}

/**
 * Both themes need the same keys, because the styles below read their colors by name without
 * knowing which theme is active. The shared roles are spread first, so a key named here wins over
 * a role of the same name.
 */
const palette = {
	light: {
		...Roles.light,
		separator: '#e5eaf1',
		button: Colors.greenyBlue,
		shadow: 'rgba(195, 210, 219, 0.5)',
	},
	dark: {
		...Roles.dark,
		separator: DarkColors.border,
		button: DarkColors.greenyBlue,
		shadow: 'rgba(0, 0, 0, 0.5)',
	},
};

/**
 * The components call this with the current theme, so colors belong in here and not in constants
 * outside, which would stay the same after a change of theme.
 */
const getStyles = themedStyle(palette, (colors) =>
	StyleSheet.create({
		content: { paddingBottom: 24 },
		line: {
			backgroundColor: colors.separator,
			// Borders instead of margins, through which the page's background would show.
			borderColor: colors.surface,
			borderLeftWidth: Space.l,
			borderRightWidth: Space.l,
			height: 1,
		},
		more: { alignItems: 'center', justifyContent: 'center', minHeight: 44 },
		card: {
			alignItems: 'center',
			backgroundColor: colors.surface,
			borderRadius: Radius.large,
			boxShadow: `0 1px 5px ${colors.shadow}`,
			flexDirection: 'row',
			gap: Space.m,
			marginHorizontal: 20,
			marginVertical: 16,
			padding: 20,
		},
		texts: { flex: 1, gap: Space.xs },
		title: { ...Typography.body, color: colors.text },
		desc: { ...Typography.caption, color: colors.mutedText },
		button: {
			backgroundColor: colors.button,
			borderRadius: 2,
			justifyContent: 'center',
			minHeight: 36,
			paddingHorizontal: 16,
		},
		buttonText: { ...Typography.body, color: colors.textOnColor },
	}),
);
