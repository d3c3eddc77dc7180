import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useLocationContext } from '@/contexts/location';
import type { PickedPlace } from '@/core/searches/SuggestionProps';
import { keyboard } from '@/platform/screen/keyboard';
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
	/** Shown above the text field. */
	header?: ReactNode;
	skipAutoFocus?: boolean;
	hideCurrentLocation?: boolean;
};

/** Searches for places while the user types, and suggests likely ones before that. */
export function LocationSuggestions({ onPress, header, skipAutoFocus = false, ...wanted }: Props) {
	const { direction } = wanted;
	const [text, setText] = useState('');
	const term = useSettledText(text);
	const answer = useSuggestionsHints(term, direction);
	const isAsked = term.trim() !== '';
	const isAnswered = !isAsked || !(answer.isPending || answer.isPlaceholderData);
	// The Tab key closes the keyboard when it moves on to a row. The row must not disappear then.
	const [wasRowFocused, setWasRowFocused] = useState(false);
	const rows = placeList({
		...wanted,
		hideCurrentLocation: wanted.hideCurrentLocation && !wasRowFocused,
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
				onFocus={() => setWasRowFocused(true)}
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
	/** Returns whether the key was handled, and so must not move the cursor. */
	onKey: (key: string) => boolean;
	onSubmit: () => void;
};

const PlaceField = ({ text, onKey, onSubmit, onChangeText, ...field }: PlaceFieldProps) => (
	<SearchField
		{...field}
		autoCapitalize="words"
		onChangeText={onChangeText}
		onFocus={() => {
			// Returning to the browser's window focuses the field, too, but must not clear it.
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

/** Selects rows with the arrow keys while the text field has the focus. */
function useChosenRow<Row extends { key: string }>(rows: readonly Row[]) {
	const [key, setKey] = useState<string>();
	const index = rows.findIndex((row) => row.key === key);
	return {
		chosen: rows[index],
		/** Returns whether the key was an arrow. */
		move(pressed: string): boolean {
			const step = { ArrowDown: 1, ArrowUp: -1 }[pressed];
			if (!step) return false;
			setKey(rows[Math.max(index + step, 0)]?.key ?? key);
			return true;
		},
	};
}

/** Picks a row with Enter. If its place is still loading, picks it on arrival. */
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
