import { ScrollView, StyleSheet, View } from 'react-native';
import { Colors } from '../theme/Colors';
import { Roles, themedStyle, useTheme } from '../theme/theme';
import {
	AllFiltersItem,
	type FilterChip,
	SingleFilterRepresentation,
} from './SingleFilterRepresentation';

interface Props<Key extends string> {
	/** The chips after the one for all filters, which is always the first. */
	chips: readonly FilterChip<Key>[];
	hasModifiedFilters: boolean;
	/** Shows the chips of the coming results, disabled. */
	isLoading?: boolean;
	onAllFiltersSelect: () => void;
	onFilterSelect: (key: Key) => void;
	testID?: string;
}

/** The filter chips above a list of results. */
export function FilterChipBar<Key extends string>({
	chips,
	hasModifiedFilters,
	isLoading = false,
	onAllFiltersSelect,
	onFilterSelect,
	testID,
}: Props<Key>) {
	const styles = getStyles(useTheme());
	return (
		<View aria-disabled={isLoading} style={[styles.bar, isLoading && styles.inert]} testID={testID}>
			<ScrollView
				// A new set of filters starts scrolled to its first chip.
				key={chips.length}
				contentContainerStyle={[styles.chips, isLoading && styles.dimmed]}
				horizontal
				showsHorizontalScrollIndicator={false}
			>
				{[{ ...AllFiltersItem, isSelected: hasModifiedFilters }, ...chips].map((item) => (
					<SingleFilterRepresentation
						key={item.key}
						item={item}
						onAllFiltersSelect={onAllFiltersSelect}
						onPress={onFilterSelect}
					/>
				))}
			</ScrollView>
		</View>
	);
}

const palette = { light: Colors.whiteSeven, dark: Roles.dark.page };

const getStyles = themedStyle(palette, (background) =>
	StyleSheet.create({
		bar: { backgroundColor: background, minHeight: 60 },
		inert: { pointerEvents: 'none' },
		chips: { paddingRight: 10 },
		dimmed: { opacity: 0.5 },
	}),
);
