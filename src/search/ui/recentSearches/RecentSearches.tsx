/*
 * Puts the search form at the top of a scrolling list and fills the rest with sections of earlier
 * and suggested searches. Stored recents, favorites and the user's location go into
 * searchSections, which decides what the sections contain; this component only draws them and
 * passes a tapped row to its caller. Favorites start folded, and the button below their section
 * unfolds them by changing the count that the sections are built from.
 */
import { type ReactElement, useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { useAnnouncedValue } from '@/contexts/session';
import type { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { EVENTS_SEARCH_TRACKED } from '@/core/constants/topics';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import type { AirportInfo } from '@/core/location/LocationValue';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { TextButton } from '@/ui/buttons/TextButton';
import { Header } from '@/ui/headers/Header';
import { FadeIn } from '@/ui/motion/FadeIn';
import { DarkColors } from '@/ui/theme/Colors';
import { themedStyle, useTheme } from '@/ui/theme/theme';
import { useRecentSearches } from '../../data/useRecentSearches';
import { searchSections } from '../../model/recentSearches/searchSections';
import type { PickedSearch } from '../../model/SuggestionProps';
import { Suggestion } from '../places/Suggestion';
import { SuggestedHotelCell } from './SuggestedHotelCell';

type Props = {
	viewType: SuggestionsViewType;
	/** Where the user is. */
	currentLocation?: AirportInfo | null;
	onSuggestionTap: (picked: PickedSearch) => void;
	/** The search form: it scrolls with the list. */
	children: ReactElement;
};

/**
 * Limits the recent searches only; favorites have their own count.
 */
const maxItems = 5;
const favoritesAtFirst = DeviceProfile.isPad ? 3 : 1;
/**
 * Defined outside the component, so the hook is given the same function on every render.
 */
const readFavorites = () => LocalDataStorage.getFavorites();

/** A search form, and below it the searches that are likely to be wanted again. */
export function RecentSearches({ viewType, currentLocation, onSuggestionTap, children }: Props) {
	const styles = getStyles(useTheme());
	// Grows from 1, or 3 on an iPad, straight to infinity. Nothing folds the list again until the
	// component is mounted anew.
	const [favoritesCount, setFavoritesCount] = useState(favoritesAtFirst);
	// Computed on every render, so a newly tracked search or an unfolded section shows up without
	// further state.
	const sections = searchSections({
		viewType,
		recents: useRecentSearches(viewType, maxItems),
		favorites: useAnnouncedValue(EVENTS_SEARCH_TRACKED, readFavorites),
		favoritesCount,
		airport: currentLocation ?? undefined,
	});
	// The form is passed as an element, not as a component function, so it keeps its state when
	// the list renders again. Taps that a row or the form handles work at once, even with the
	// keyboard open.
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

const palette = { light: { line: '#e5eaf1' }, dark: { line: DarkColors.border } };

/**
 * The separator's margin of 20 matches the horizontal padding of a suggestion row, so the line
 * starts where its content does.
 */
const getStyles = themedStyle(palette, ({ line }) =>
	StyleSheet.create({
		content: { paddingBottom: 24 },
		line: { backgroundColor: line, height: 1, marginHorizontal: 20 },
		more: { alignItems: 'center', justifyContent: 'center', minHeight: 44 },
	}),
);
