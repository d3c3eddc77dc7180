/*
 * Renders the button that ends the date picking. It reads the dates and the trip type from the
 * shared selection store, so its text and its disabled state follow what is chosen elsewhere on
 * the screen. A tap closes the screen and then passes the dates to the callback from the route
 * params. A ref lets one mounted button answer once.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { Button } from '@/ui/buttons/Button';
import { ReviewHelper } from '@/ui/review/ReviewHelper';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { themedStyle, useTheme } from '@/ui/theme/theme';
import { useDatePickerSelectionStore } from '../../data/dates/useDatePickerSelectionStore';
import type { DatePickerParams } from '../../routes';

const { searchButtonSearch } = LocalizedStrings.suggestions;

/** Names the chosen dates and hands them over. */
export function ConfirmButton({ params }: { params: DatePickerParams }) {
	const { searchButtonTitle = searchButtonSearch, viewType, didTapSearchButton } = params;
	const { fromDate, toDate, type } = useDatePickerSelectionStore();
	const styles = getStyles(useTheme());
	const close = useCloseScreen();
	// The screen can still be tapped while it slides away.
	const isAnswered = useRef(false);

	// The flag is set before anything else happens, and a ref changes at once without waiting for
	// a render, so a second tap in the same moment already returns here.
	const didTap = () => {
		if (isAnswered.current) return;
		isAnswered.current = true;
		if (viewType === SuggestionsViewType.HOTELS) ReviewHelper.mark('HOTEL_SEARCH');
		if (viewType === SuggestionsViewType.FLIGHTS) ReviewHelper.mark('FLIGHT_SEARCH');
		close();
		didTapSearchButton.value({ fromDate, toDate });
	};
	// A round trip needs both dates, other types just the first: with '2025-03-16' and no toDate,
	// the button is disabled for ROUND_TRIP and enabled for ONE_WAY.
	const isDisabled = !fromDate || (type === DatePickerSelectionType.ROUND_TRIP && !toDate);
	return (
		<Button
			_testID={TestIDGenerator.DatePicker.searchButton}
			disabled={isDisabled}
			disablePressAnimation
			onPress={didTap}
			style={[styles.button, isDisabled && styles.disabled]}
			text={`${searchButtonTitle} ${fromDate && DateFormatter.suggestionsFormat(fromDate, toDate)}`}
			textStyle={styles.text}
		/>
	);
}

const palette = {
	light: { disabled: Colors.pinkishGreySeven },
	dark: { disabled: DarkColors.pinkishGreySeven },
};

const getStyles = themedStyle(palette, ({ disabled }) =>
	StyleSheet.create({
		button: { minHeight: 50 },
		disabled: { backgroundColor: disabled },
		text: { fontSize: 16 },
	}),
);
