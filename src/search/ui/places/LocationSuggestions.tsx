import { type ReactNode, useState } from 'react';
import { useLocationContext } from '@/contexts/location';
import { useSettledText } from '@/ui/forms/useSettledText';
import { AdjustedKeyboardAvoidingView } from '@/ui/keyboard/AdjustedKeyboardAvoidingView';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { useTheme } from '@/ui/theme/theme';
import { useHomeAirport } from '../../data/homeAirport';
import { useSuggestionsHints } from '../../data/useSuggestionsHints';
import { placeList } from '../../model/places/placeList';
import type { PickedPlace } from '../../model/SuggestionProps';
import type { LocationSuggestionsParams } from '../../routes';
import { NoPlaces } from './NoPlaces';
import { PlaceField } from './PlaceField';
import { PlaceList } from './PlaceList';
import { placeTexts } from './placeTexts';
import { useChosenRow } from './useChosenRow';
import { useEnterKey } from './useEnterKey';

type Props = Omit<LocationSuggestionsParams, 'onPress'> & {
	onPress: (picked: PickedPlace) => void;
	/** Stands above the text field. */
	header?: ReactNode;
	skipAutoFocus?: boolean;
	hideCurrentLocation?: boolean;
};

/** Finds a place while the user types, and offers the likely ones before. */
export function LocationSuggestions({ onPress, header, skipAutoFocus = false, ...wanted }: Props) {
	const { direction } = wanted;
	const [text, setText] = useState('');
	const term = useSettledText(text);
	const answer = useSuggestionsHints(term, direction);
	const isAsked = term.trim() !== '';
	const isAnswered = !isAsked || !(answer.isPending || answer.isPlaceholderData);
	const rows = placeList({
		...wanted,
		term,
		hints: answer.data ?? [],
		airport: useLocationContext()?.airport,
		homeAirport: useHomeAirport(),
	});
	const { chosen, move } = useChosenRow(rows);
	const enter = useEnterKey(text === term && isAnswered, () => {
		const row = chosen ?? rows[0];
		if (row) onPress(row);
	});
	const { white } = useTheme() === 'dark' ? DarkColors : Colors;

	return (
		<AdjustedKeyboardAvoidingView
			style={{ backgroundColor: white, flex: 1 }}
			testID={TestIDGenerator.Suggestions.container}
		>
			{header}
			<PlaceField
				autoFocus={!skipAutoFocus}
				onChangeText={(typed) => {
					enter.forget();
					setText(typed);
				}}
				onKey={move}
				onSubmit={enter.press}
				placeholder={placeTexts[direction].placeholder}
				text={text}
			/>
			<PlaceList
				chosen={chosen}
				empty={
					isAsked ? (
						<NoPlaces direction={direction} error={answer.error} isAnswered={isAnswered} />
					) : null
				}
				onPress={onPress}
				rows={rows}
				term={term}
			/>
		</AdjustedKeyboardAvoidingView>
	);
}
