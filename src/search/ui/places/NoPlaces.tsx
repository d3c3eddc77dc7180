import { StyleSheet } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { FadeIn } from '@/ui/motion/FadeIn';
import { NoResultsScreen } from '@/ui/screen/NoResultsScreen';
import { Spinner } from '@/ui/screen/Spinner';
import type { SuggestionDirection } from '../../routes';
import { placeTexts } from './placeTexts';

const { errors, suggestions } = LocalizedStrings;

type Props = { direction: SuggestionDirection; isAnswered: boolean; error: Error | null };

/** Nothing answers what was typed: nothing does, nobody could be asked, or the answer takes its time. */
export const NoPlaces = ({ direction, isAnswered, error }: Props) =>
	isAnswered ? (
		<NoResultsScreen
			fetchError={error}
			image={placeTexts[direction].noResults}
			message={error ? errors.somethingWentWrong : suggestions.noResults}
			showButton={false}
			style={styles.top}
		/>
	) : (
		// Mostly the answer is there before this is seen.
		<FadeIn delay={400} style={styles.waiting}>
			<Spinner />
		</FadeIn>
	);

const styles = StyleSheet.create({
	top: { justifyContent: 'flex-start', minHeight: 0, paddingBottom: 0, paddingTop: 50 },
	waiting: { alignItems: 'center', paddingTop: 50 },
});
