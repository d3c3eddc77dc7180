/*
 * Lets the user pick airlines by typing and see the picked ones as chips. The selection isn't
 * stored here: it is worked out from the filters on each render, and adding, removing or clearing
 * sends a whole new filter set to the parent, which must pass it back for the chips to change. The
 * typed text is the one piece of local state.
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
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import {
	type AirlineName,
	chooseAirlines,
	chosenAirlines,
	suggestAirlines,
} from '@/flights/results/model/anywhere/airlines';
import { filterTitles } from '@/flights/results/model/filters/filterKeys';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { FilterSection } from '@/ui/filters/FilterSection';
import { TarvolinTextInput } from '@/ui/forms/TarvolinTextInput';
import { BigHeader, Header } from '@/ui/headers/Header';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { AirlineChips } from './AirlineChips';

interface Props {
	filters: FlightFilterSet;
	airlines: readonly AirlineName[];
	onChange: (filters: FlightFilterSet) => void;
	/** Makes room for the suggestions above the keyboard. */
	onInputFocus?: () => void;
	/**
	 * True when this filter has a sheet to itself: the header is bigger and the input keeps a
	 * minimum height.
	 */
	isAlone?: boolean;
}

export function AirlinesSection({ filters, airlines, onChange, onInputFocus, isAlone }: Props) {
	const chosen = chosenAirlines(airlines, filters.airlines);
	// Adding, removing and clearing all go through here, with the complete list of ids that should
	// remain; an empty list is the reset offered in the header.
	const choose = (ids: readonly string[]) => onChange(chooseAirlines(filters, airlines, ids));
	const SectionHeader = isAlone ? BigHeader : Header;
	return (
		<FilterSection
			header={
				<SectionHeader
					onSecondaryTitlePress={() => choose([])}
					secondaryTitle={chosen.length > 0 ? LocalizedStrings.filters.selectDefault : undefined}
					title={filterTitles.airlines}
				/>
			}
			isAlone={isAlone}
		>
			<AirlinesAutocompleteFilter
				airlines={airlines}
				onChangeSelectedIds={choose}
				onInputFocus={onInputFocus}
				selectedIds={chosen}
				// Keeps the height of the sheet while the user types.
				style={isAlone && { minHeight: 300 }}
			/>
		</FilterSection>
	);
}

interface AutocompleteProps {
	airlines: readonly AirlineName[];
	selectedIds: readonly string[];
	/**
	 * Receives the full new selection, not the change: with AA chosen, a tap on DL passes AA and
	 * DL.
	 */
	onChangeSelectedIds: (ids: string[]) => void;
	onInputFocus?: () => void;
	style?: StyleProp<ViewStyle>;
}

const ids = TestIDGenerator.FlightFilters;

/** Selects airlines by typing, because there are hundreds of them. */
function AirlinesAutocompleteFilter({
	airlines,
	selectedIds,
	onChangeSelectedIds,
	onInputFocus,
	style,
}: AutocompleteProps) {
	const styles = getStyles(useTheme());
	const [text, setText] = useState('');
	// Computed again whenever the text or the selection changes. The "no results" text also
	// requires text other than spaces, so an untouched field doesn't claim that nothing was found.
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
							// Adds to the ids of the latest render; the list itself is copied, as
							// it is read-only.
							onChangeSelectedIds([...selectedIds, id]);
							// Empties the field, ready for the next airline.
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
 * The list shows up to five rows of the minimum height, 5 × 44 = 220, and scrolls beyond that.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		box: {
			gap: Space.s,
			paddingBottom: Space.s,
			paddingHorizontal: Space.l,
			paddingTop: Space.m,
		},
		noResults: { ...Typography.body2, color: colors.mutedText, paddingVertical: Space.m },
		list: { flexGrow: 0, maxHeight: 220 },
		suggestion: {
			borderBottomColor: colors.line,
			borderBottomWidth: StyleSheet.hairlineWidth,
			justifyContent: 'center',
			minHeight: 44,
		},
		pressed: { opacity: 0.6 },
		name: { ...Typography.body, color: colors.text },
	}),
);
