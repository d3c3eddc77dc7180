import { StyleSheet, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button } from '@/ui/buttons/Button';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Space } from '@/ui/theme/theme';

interface Props {
	disabled: boolean;
	onReadMore: () => void;
}

/** Leads to the offer; so does a finger that moves up. */
export const Readmore = ({ disabled, onReadMore }: Props) => (
	<View style={styles.column}>
		<Picture size={20} source={Images.flights.predictions.chevronUp} />
		<Button
			disabled={disabled}
			onPress={onReadMore}
			style={styles.button}
			text={LocalizedStrings.dashboard.stories.readMore}
		/>
	</View>
);

const styles = StyleSheet.create({
	column: { alignItems: 'center', gap: Space.xs, pointerEvents: 'box-none' },
	button: { borderRadius: 20, minHeight: 40, minWidth: 120 },
});
