import { LinearGradient } from 'expo-linear-gradient';
import { type ReactElement, useEffect, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import type { PickedPlace } from '@/core/searches/SuggestionProps';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { FadeIn } from '@/ui/motion/FadeIn';
import { NoResultsScreen } from '@/ui/screen/NoResultsScreen';
import { Spinner } from '@/ui/screen/Spinner';
import { useBottomInset } from '@/ui/screen/useBottomInset';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';
import { useTheme } from '@/ui/theme/theme';
import type { PlaceRow } from '../../model/places/placeList';
import type { SuggestionDirection } from '../../routes';
import { placeTexts } from './placeTexts';
import { Suggestion } from './Suggestion';

type Props = {
	rows: PlaceRow[];
	/** The typed text, highlighted in the rows. */
	term: string;
	/** The row selected with the arrow keys. */
	chosen?: PlaceRow;
	/** Shown when there are no rows. */
	empty: ReactElement | null;
	/** Called when a row gets the focus. */
	onFocus: () => void;
	onPress: (picked: PickedPlace) => void;
};

export function PlaceList({ rows, term, chosen, empty, onFocus, onPress }: Props) {
	const list = useRef<FlatList<PlaceRow>>(null);
	const best = rows[0]?.key;
	// biome-ignore lint/correctness/useExhaustiveDependencies: other answers are read from the top
	useEffect(() => list.current?.scrollToOffset({ animated: false, offset: 0 }), [term, best]);

	const chosenIndex = chosen ? rows.indexOf(chosen) : -1;
	useEffect(() => {
		if (chosenIndex < 0) return;
		list.current?.scrollToIndex({ animated: false, index: chosenIndex, viewPosition: 0.5 });
	}, [chosenIndex]);

	return (
		<View onFocus={onFocus} style={styles.list}>
			<FlatList
				contentContainerStyle={[styles.rows, { paddingBottom: 24 + useBottomInset() }]}
				data={rows}
				keyboardShouldPersistTaps="handled"
				keyExtractor={({ key }) => key}
				ListEmptyComponent={empty}
				// Scrolling fails for rows that haven't been rendered yet.
				onScrollToIndexFailed={() => {}}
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
				scrollEnabled={rows.length > 0}
				testID={TestIDGenerator.Suggestions.list}
			/>
			<LinearGradient colors={edge[useTheme()]} style={styles.edge} />
		</View>
	);
}

/** Fades the rows out below the text field. */
const edge = {
	light: [Colors.white, 'rgba(255, 255, 255, 0.1)'],
	dark: ['rgb(29, 28, 30)', 'rgba(29, 28, 30, 0.1)'],
} as const;

const { errors, suggestions } = LocalizedStrings;

type NoPlacesProps = { direction: SuggestionDirection; isAnswered: boolean; error: Error | null };

/** Shown when the list is empty: nothing matches, the request failed, or it is still running. */
export const NoPlaces = ({ direction, isAnswered, error }: NoPlacesProps) =>
	isAnswered ? (
		<NoResultsScreen
			fetchError={error}
			image={placeTexts[direction].noResults}
			message={error ? errors.somethingWentWrong : suggestions.noResults}
			showButton={false}
			style={styles.noPlaces}
		/>
	) : (
		// Replies usually arrive before this becomes visible.
		<FadeIn delay={400} style={styles.waiting}>
			<Spinner />
		</FadeIn>
	);

const styles = StyleSheet.create({
	list: {
		flex: 1,
		...(DeviceProfile.isPad && { alignSelf: 'center', maxWidth: 600, width: '100%' }),
	},
	rows: { paddingTop: 10 },
	noPlaces: { justifyContent: 'flex-start', minHeight: 0, paddingBottom: 0, paddingTop: 50 },
	waiting: { alignItems: 'center', paddingTop: 50 },
	edge: { height: 16, left: 0, pointerEvents: 'none', position: 'absolute', right: 0, top: 0 },
});
