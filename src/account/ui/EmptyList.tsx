import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { NoResultsScreen } from '@/ui/screen/NoResultsScreen';
import { Space } from '@/ui/theme/theme';

interface Props {
	message: string;
	/** Leads to what would fill the list. */
	buttonTitle: string;
	buttonAction: () => void;
	/** Why the entries couldn't be read: then nobody knows whether there are any. */
	error: Error | null;
	refetch: () => void;
	style?: StyleProp<ViewStyle>;
}

const { somethingWentWrong, retry } = LocalizedStrings.errors;

/** Stands in the place of a list's entries. */
export const EmptyList = ({ message, buttonTitle, buttonAction, error, refetch, style }: Props) => (
	<NoResultsScreen
		buttonAction={error ? refetch : buttonAction}
		buttonTitle={error ? retry : buttonTitle}
		fetchError={error}
		image={Images.shared.noResults}
		message={error ? somethingWentWrong : message}
		showButton
		style={[styles.space, style]}
	/>
);

const styles = StyleSheet.create({ space: { paddingBottom: Space.l, paddingTop: Space.l } });
