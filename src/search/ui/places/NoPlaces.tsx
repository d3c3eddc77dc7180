import { StyleSheet } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { NoResultsScreen } from '@/ui/screen/NoResultsScreen';
import type { SuggestionDirection } from '../../model/LocationSuggestionsParams';
import { placeTexts } from './placeTexts';

type Props = { direction: SuggestionDirection; error: Error | null };

/** Nothing answers what was typed, or nobody could be asked. */
export const NoPlaces = ({ direction, error }: Props) => (
	<NoResultsScreen
		fetchError={error}
		image={placeTexts[direction].noResults}
		message={LocalizedStrings.suggestions.noResults}
		showButton={false}
		style={styles.top}
	/>
);

const styles = StyleSheet.create({
	top: { justifyContent: 'flex-start', minHeight: 0, paddingBottom: 0, paddingTop: 50 },
});
