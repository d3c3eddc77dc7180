import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { failureText } from '@/core/backend/ApiResponse';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { NoResultsScreen } from '@/ui/screen/NoResultsScreen';
import { Space } from '@/ui/theme/theme';

interface Props {
	message: string;
	/** For the button that leads to adding entries. */
	buttonTitle: string;
	buttonAction: () => void;
	/** Why the entries couldn't be loaded. Shown instead of `message`, with a button to retry. */
	error: Error | null;
	refetch: () => void;
	style?: StyleProp<ViewStyle>;
}

const { retry } = LocalizedStrings.errors;

/** Shown in a list without entries. */
export const EmptyList = ({ message, buttonTitle, buttonAction, error, refetch, style }: Props) => (
	<NoResultsScreen
		buttonAction={error ? refetch : buttonAction}
		buttonTitle={error ? retry : buttonTitle}
		fetchError={error}
		image={Images.shared.noResults}
		message={error ? failureText(error) : message}
		showButton
		style={[styles.space, style]}
	/>
);

const styles = StyleSheet.create({ space: { paddingBottom: Space.l, paddingTop: Space.l } });
