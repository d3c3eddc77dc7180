import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useLocationContext } from '@/contexts/location/useLocationContext';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { AdjustedKeyboardAvoidingView } from '@/ui/text/AdjustedKeyboardAvoidingView';
import { Colors } from '@/ui/theme/Colors';
import { DarkColors } from '@/ui/theme/DarkColors';
import { themedStyle } from '@/ui/theme/themedStyle';
import { useTheme } from '@/ui/theme/useTheme';
import { useHomeAirport } from '../../data/places/useHomeAirport';
import { useSuggestionsHints } from '../../data/places/useSuggestionsHints';
import type { LocationSuggestionsParams } from '../../model/LocationSuggestionsParams';
import { placeList } from '../../model/places/placeList';
import type { PlaceRow } from '../../model/places/placeRows';
import type { PickedPlace } from '../../model/SuggestionProps';
import { Suggestion } from '../rows/Suggestion';
import { NoPlaces } from './NoPlaces';
import { PlaceField } from './PlaceField';
import { placeTexts } from './placeTexts';
import { useChosenRow } from './useChosenRow';
import { useSettledText } from './useSettledText';

type Props = Omit<LocationSuggestionsParams, 'onPress'> & {
	onPress: (picked: PickedPlace) => void;
	/** Stands above the text field. */
	header?: ReactNode;
	skipAutoFocus?: boolean;
	hideCurrentLocation?: boolean;
};

/** Finds a place while the user types, and offers the likely ones before. */
export function LocationSuggestions({
	direction,
	hideWildcard,
	slugToIgnore,
	onPress,
	header,
	skipAutoFocus = false,
	hideCurrentLocation,
}: Props) {
	const theme = useTheme();
	const styles = getStyles(theme);
	const [text, setText] = useState('');
	const term = useSettledText(text);
	const { data: hints = noHints, isPending, error } = useSuggestionsHints(term, direction);
	const rows = placeList({
		direction,
		term,
		hints,
		airport: useLocationContext()?.airport,
		homeAirport: useHomeAirport(),
		hideWildcard,
		hideCurrentLocation,
		slugToIgnore,
	});
	const { chosen, move } = useChosenRow(rows);
	const list = useRef<FlatList<PlaceRow>>(null);

	// The best answers stand at the top.
	useEffect(() => {
		if (hints) list.current?.scrollToOffset({ animated: false, offset: 0 });
	}, [hints]);

	const pickFirst = () => {
		const row = chosen ?? rows[0];
		if (row) onPress(row);
	};
	const isEmpty = term !== '' && rows.length === 0 && !isPending;
	return (
		<AdjustedKeyboardAvoidingView
			style={styles.screen}
			testID={TestIDGenerator.Suggestions.container}
		>
			{header}
			<PlaceField
				autoFocus={!skipAutoFocus}
				onChangeText={setText}
				onKey={move}
				onSubmit={pickFirst}
				placeholder={placeTexts[direction].placeholder}
				text={text}
			/>
			<View style={styles.list}>
				<FlatList
					contentContainerStyle={styles.rows}
					data={rows}
					keyboardShouldPersistTaps="handled"
					keyExtractor={({ key }) => key}
					ListEmptyComponent={isEmpty ? <NoPlaces direction={direction} error={error} /> : null}
					ref={list}
					renderItem={({ item }) => (
						<Suggestion
							isChosen={item.key === chosen?.key}
							onPress={onPress}
							query={term}
							row={item}
							showLeftImage
						/>
					)}
					scrollEnabled={!isEmpty}
					testID={TestIDGenerator.Suggestions.list}
				/>
				<LinearGradient
					colors={[palette[theme].background, palette[theme].faded]}
					style={styles.fade}
				/>
			</View>
		</AdjustedKeyboardAvoidingView>
	);
}

const noHints: PlaceRow[] = [];

const palette = {
	light: { background: Colors.white, faded: 'rgba(255, 255, 255, 0.1)' },
	dark: { background: DarkColors.white, faded: 'rgba(29, 28, 30, 0.1)' },
};

const getStyles = themedStyle(palette, ({ background }) =>
	StyleSheet.create({
		screen: { backgroundColor: background, flex: 1 },
		list: {
			flex: 1,
			...(DeviceProfile.isPad && { alignSelf: 'center', width: 600 }),
		},
		rows: { paddingBottom: 24, paddingTop: 10 },
		fade: { height: 16, left: 0, pointerEvents: 'none', position: 'absolute', right: 0, top: 0 },
	}),
);
