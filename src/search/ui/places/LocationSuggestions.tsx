import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useLocationContext } from '@/contexts/location';
import type { PickedPlace } from '@/core/searches/SuggestionProps';
import { keyboard } from '@/platform/keyboard';
import { SearchField, useSettledText } from '@/ui/forms/SearchField';
import { AdjustedKeyboardAvoidingView } from '@/ui/keyboard/AdjustedKeyboardAvoidingView';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Roles, useTheme } from '@/ui/theme/theme';
import { useHomeAirport } from '../../data/homeAirport';
import { useSuggestionsHints } from '../../data/useSuggestionsHints';
import { placeList } from '../../model/places/placeList';
import type { LocationSuggestionsParams } from '../../routes';
import { NoPlaces, PlaceList } from './PlaceList';
import { placeTexts } from './placeTexts';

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
	const { surface } = Roles[useTheme()];

	return (
		<AdjustedKeyboardAvoidingView
			style={{ backgroundColor: surface, flex: 1 }}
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

type PlaceFieldProps = {
	text: string;
	placeholder: string;
	autoFocus: boolean;
	onChangeText: (text: string) => void;
	/** Tells whether the key has done its work: then it doesn't move the cursor. */
	onKey: (key: string) => boolean;
	onSubmit: () => void;
};

/** Where a place is typed. */
const PlaceField = ({ text, onKey, onSubmit, onChangeText, ...field }: PlaceFieldProps) => (
	<SearchField
		{...field}
		autoCapitalize="words"
		onChangeText={onChangeText}
		onFocus={() => {
			// Coming back to the browser's window focuses the field too, and must not wipe it.
			if (!keyboard.isVisible()) onChangeText('');
		}}
		onKeyPress={(event) => {
			if (onKey(event.nativeEvent.key)) event.preventDefault();
		}}
		onSubmitEditing={onSubmit}
		testID={TestIDGenerator.Suggestions.navigation.textField.top}
		value={text}
	/>
);

/** Walks through the rows with the arrow keys while the text field has the focus. */
function useChosenRow<Row extends { key: string }>(rows: readonly Row[]) {
	const [key, setKey] = useState<string>();
	const index = rows.findIndex((row) => row.key === key);
	return {
		chosen: rows[index],
		/** Tells whether the key was one of the arrows. */
		move(pressed: string): boolean {
			const step = { ArrowDown: 1, ArrowUp: -1 }[pressed];
			if (!step) return false;
			setKey(rows[Math.max(index + step, 0)]?.key ?? key);
			return true;
		},
	};
}

/** Picks a row with Enter. Whoever is faster than the answer gets the row as soon as it is there. */
function useEnterKey(isAnswered: boolean, pick: () => void) {
	const [isAwaited, setIsAwaited] = useState(false);
	const didAnswer = useEffectEvent(() => {
		setIsAwaited(false);
		pick();
	});
	useEffect(() => {
		if (isAwaited && isAnswered) didAnswer();
	}, [isAwaited, isAnswered]);
	return { press: () => setIsAwaited(true), forget: () => setIsAwaited(false) };
}
