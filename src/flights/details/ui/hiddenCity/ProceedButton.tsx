/*
 * Provides the button that completes either design of the warnings, and the hook that keeps the
 * device's back button from leaving them.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { backButton } from '@/platform/screen/backButton';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { Roles, themedStyle, useTheme } from '@/ui/theme/theme';
import type { HiddenCityNotesParams } from '../../model/hiddenCity';

interface Props {
	warnings: HiddenCityNotesParams;
	/** True once everything is accepted. */
	isReady: boolean;
	/** Called when the disabled-looking button is tapped, to show what is still to accept. */
	onShowMissing: () => void;
}

/** Continues the booking. The warnings stay open until `onComplete` closes them. */
export function ProceedButton({ warnings: { onComplete }, isReady, onShowMissing }: Props) {
	const styles = getStyles(useTheme());
	const close = useCloseScreen();
	// Hands `close` over instead of calling it, so whoever opened the warnings decides when they
	// disappear. Both designs log under the same screen name.
	const proceed = () => {
		AnalyticsHelper.addTapButtonEvent('proceed', 'HiddenCityCheckboxes');
		onComplete.value(close);
	};
	// The button is not disabled when grey: it still takes the tap and answers with
	// `onShowMissing`.
	return (
		<Button
			onPress={isReady ? proceed : onShowMissing}
			style={[ButtonShape.big, styles.button, !isReady && styles.grey]}
			text={LocalizedStrings.flights.booking.hiddenCityCheckboxes.proceedButton}
			textStyle={!isReady && styles.greyText}
		/>
	);
}

/**
 * Returning true marks the press as handled, so a listener subscribed earlier doesn't get it.
 * `subscribe` returns the function that unsubscribes, which the effect uses as its cleanup on
 * unmount.
 */
export const useBlockedBackButton = () => useEffect(() => backButton.subscribe(() => true), []);

const getStyles = themedStyle(Roles, ({ disabled, text }) =>
	StyleSheet.create({
		button: { flex: 1 },
		grey: { backgroundColor: disabled },
		greyText: { color: text, opacity: 0.6 },
	}),
);
