import { StyleSheet } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button } from '@/ui/buttons/Button';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	/** Everything is accepted. */
	isReady: boolean;
	onProceed: () => void;
	/** A tap on the grey button leads to what is left to accept. */
	onShowMissing: () => void;
}

export function ProceedButton({ isReady, onProceed, onShowMissing }: Props) {
	const styles = getStyles(useTheme());
	return (
		<Button
			onPress={isReady ? onProceed : onShowMissing}
			style={[styles.button, !isReady && styles.grey]}
			text={LocalizedStrings.flights.booking.hiddenCityCheckboxes.proceedButton}
			textStyle={[styles.text, !isReady && styles.greyText]}
		/>
	);
}

const palette = {
	light: { grey: Colors.whiteSix, greyText: Colors.warmGrey },
	dark: { grey: DarkColors.pinkishGreySeven, greyText: DarkColors.dark_grey },
};

const getStyles = themedStyle(palette, ({ grey, greyText }) =>
	StyleSheet.create({
		button: { borderRadius: 8, flex: 1, minHeight: 50 },
		text: { fontSize: 16 },
		grey: { backgroundColor: grey },
		greyText: { color: greyText },
	}),
);
