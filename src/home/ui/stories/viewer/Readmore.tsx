import { StyleSheet, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button } from '@/ui/buttons/Button';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Roles, Space, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	/** A story that waits beside the one on show takes no taps, and looks as if it did. */
	isCurrent: boolean;
	onReadMore: () => void;
}

/** Leads to the offer; so does a finger that moves up. */
export function Readmore({ isCurrent, onReadMore }: Props) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.column}>
			<Picture size={20} source={Images.flights.predictions.chevronUp} />
			<Button
				disabled={!isCurrent}
				onPress={onReadMore}
				style={styles.button}
				text={LocalizedStrings.dashboard.stories.readMore}
				textStyle={styles.text}
			/>
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		column: { alignItems: 'center', gap: Space.xs, pointerEvents: 'box-none' },
		button: {
			backgroundColor: colors.action,
			borderRadius: 20,
			minHeight: 40,
			minWidth: 120,
		},
		text: { color: colors.textOnColor },
	}),
);
