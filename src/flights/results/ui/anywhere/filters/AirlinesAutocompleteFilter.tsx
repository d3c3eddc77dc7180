/*
 * Lets the user pick several airlines through a text field with suggestions. Only the typed text
 * is state here; the chosen ids come from the caller and go back through onChangeSelectedIds. Each
 * render works out the suggestions from the text and the ids, so a pick updates the chips and the
 * suggestions together.
 */
import { useState } from 'react';
import {
	Pressable,
	ScrollView,
	type StyleProp,
	StyleSheet,
	Text,
	View,
	type ViewStyle,
} from 'react-native';
import { type AirlineName, suggestAirlines } from '@/flights/results/model/anywhere/airlines';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { TarvolinTextInput } from '@/ui/forms/TarvolinTextInput';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';
import { AirlineChips } from './AirlineChips';

interface Props {
	airlines: readonly AirlineName[];
	selectedIds: readonly string[];
	/**
	 * Gets the complete new selection, not the id that was added or removed.
	 */
	onChangeSelectedIds: (ids: string[]) => void;
	/**
	 * Tells the caller that typing is about to begin.
	 */
	onInputFocus?: () => void;
	style?: StyleProp<ViewStyle>;
}

const ids = TestIDGenerator.FlightFilters;

/** Picks airlines by typing: there are hundreds of them. */
export function AirlinesAutocompleteFilter({
	airlines,
	selectedIds,
	onChangeSelectedIds,
	onInputFocus,
	style,
}: Props) {
	const styles = getStyles(useTheme());
	const [text, setText] = useState('');
	// The chosen ids are passed in as well, so the suggestions can take account of them. The
	// message for no results also requires text other than spaces, so an untouched field does not
	// claim that nothing was found.
	const suggestions = suggestAirlines(airlines, text, selectedIds);
	const { airlinesPlaceholder, noResults } = LocalizedStrings.filters;
	return (
		<View style={[styles.box, style]}>
			{selectedIds.length > 0 && (
				<AirlineChips
					airlines={airlines}
					onRemove={(code) => onChangeSelectedIds(selectedIds.filter((id) => id !== code))}
					selectedIds={selectedIds}
				/>
			)}
			<TarvolinTextInput
				accessibilityLabel={airlinesPlaceholder}
				autoCapitalize="words"
				autoCorrect={false}
				onChangeText={setText}
				onFocus={onInputFocus}
				placeholder={airlinesPlaceholder}
				testID={ids.airlinesAutocompleteInput}
				value={text}
			/>
			{text.trim() !== '' && suggestions.length === 0 && (
				<Text style={styles.noResults} testID={ids.airlinesAutocompleteNoResults}>
					{noResults}
				</Text>
			)}
			<ScrollView keyboardShouldPersistTaps="handled" nestedScrollEnabled style={styles.list}>
				{suggestions.map(({ id, name }) => (
					<Pressable
						key={id}
						accessibilityRole="button"
						onPress={() => {
							// The new id goes to the end, so its chip comes last: a, b and a pick
							// of c give a, b, c. The array is copied because the caller's is
							// read-only.
							onChangeSelectedIds([...selectedIds, id]);
							// Empties the field for the next airline. The list handles taps while
							// the keyboard is open, so one tap is enough to pick and the keyboard
							// stays.
							setText('');
						}}
						style={({ pressed }) => [styles.suggestion, pressed && styles.pressed]}
						testID={ids.airlinesAutocompleteSuggestion(id)}
					>
						<Text numberOfLines={1} style={styles.name}>
							{name} ({id})
						</Text>
					</Pressable>
				))}
			</ScrollView>
		</View>
	);
}

/**
 * The faint colour is for the message without results, the line for the rule under a suggestion.
 */
const palette = {
	light: { text: Colors.greyishBrown, faint: Colors.battleshipGrey, line: Colors.whiteSix },
	dark: {
		text: DarkColors.greyishBrownSeven,
		faint: DarkColors.battleshipGrey,
		line: DarkColors.placeholder,
	},
};

/**
 * The list is as high as its suggestions until it reaches 220, which is five rows of the minimum
 * height of 44, and scrolls from there on. Without flexGrow at 0 a ScrollView would stretch to
 * fill the free space. Rows have a minimum height rather than a fixed one, so larger text can make
 * them grow.
 */
const getStyles = themedStyle(palette, ({ text, faint, line }) =>
	StyleSheet.create({
		box: { gap: 10, paddingBottom: 8, paddingHorizontal: 20, paddingTop: 12 },
		noResults: { color: faint, fontFamily: Fonts.light, fontSize: 14, paddingVertical: 12 },
		list: { flexGrow: 0, maxHeight: 220 },
		suggestion: {
			borderBottomColor: line,
			borderBottomWidth: StyleSheet.hairlineWidth,
			justifyContent: 'center',
			minHeight: 44,
		},
		pressed: { opacity: 0.6 },
		name: { color: text, fontFamily: Fonts.medium, fontSize: 14 },
	}),
);
