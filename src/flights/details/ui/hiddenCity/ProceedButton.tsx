import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { backButton } from '@/platform/backButton';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { Roles, themedStyle, useTheme } from '@/ui/theme/theme';
import type { HiddenCityNotesParams } from '../../model/hiddenCity';

interface Props {
	warnings: HiddenCityNotesParams;
	/** Everything is accepted. */
	isReady: boolean;
	/** A tap on the grey button leads to what is left to accept. */
	onShowMissing: () => void;
}

/** Goes on with the booking. The warnings stay on the screen until then, or until they are closed. */
export function ProceedButton({ warnings: { onComplete }, isReady, onShowMissing }: Props) {
	const styles = getStyles(useTheme());
	const close = useCloseScreen();
	const proceed = () => {
		AnalyticsHelper.addTapButtonEvent('proceed', 'HiddenCityCheckboxes');
		onComplete.value(close);
	};
	return (
		<Button
			onPress={isReady ? proceed : onShowMissing}
			style={[ButtonShape.big, styles.button, !isReady && styles.grey]}
			text={LocalizedStrings.flights.booking.hiddenCityCheckboxes.proceedButton}
			textStyle={!isReady && styles.greyText}
		/>
	);
}

export const useNoWayBack = () => useEffect(() => backButton.subscribe(() => true), []);

const getStyles = themedStyle(Roles, ({ disabled, text }) =>
	StyleSheet.create({
		button: { flex: 1 },
		grey: { backgroundColor: disabled },
		greyText: { color: text, opacity: 0.6 },
	}),
);
