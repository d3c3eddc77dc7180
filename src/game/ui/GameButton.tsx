/*
 * Draws a full-width, rounded button in a fixed colour; while an action is pending it is disabled
 * and gets a spinner as its child, with the text still passed along.
 */
import { StyleSheet } from 'react-native';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { Spinner } from '@/ui/screen/Spinner';
import { Colors } from '@/ui/theme/Colors';

interface Props {
	text: string;
	/** Disables the button. */
	isBusy?: boolean;
	onPress: () => void;
}

/** Looks the same in both themes. */
export const GameButton = ({ text, isBusy = false, onPress }: Props) => (
	<Button disabled={isBusy} onPress={onPress} style={[ButtonShape.big, styles.button]} text={text}>
		{isBusy && <Spinner color={Colors.white} size={30} />}
	</Button>
);

const styles = StyleSheet.create({
	button: { backgroundColor: Colors.clearBlueTwo, borderRadius: 25, width: '100%' },
});
