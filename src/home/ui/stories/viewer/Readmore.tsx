import { StyleSheet, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button } from '@/ui/buttons/Button';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Roles, Space, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	/** The buttons of the stories beside the current one look the same, but are disabled. */
	isCurrent: boolean;
	onReadMore: () => void;
}

/** Opens the story's link, as swiping up does. */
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
