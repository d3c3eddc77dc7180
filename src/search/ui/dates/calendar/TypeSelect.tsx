/*
 * Offers two tabs for the type of trip and keeps the choice in two places: the selection store,
 * which the open picker reads, and local storage, which is written first. The tab that looks
 * selected comes from the store, not from the tap.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { FittedText } from '@/ui/text/FittedText';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';
import { useDatePickerSelectionStore } from '../../../data/dates/useDatePickerSelectionStore';

const { button } = TestIDGenerator.DatePicker.Calendar.TypeSelect;
const { oneWay, roundTrip } = LocalizedStrings.calendar;

/**
 * Built once when the module loads, so the labels hold the strings of that moment. The type is
 * also the key of a tab and must differ between entries.
 */
const types = [
	{ type: DatePickerSelectionType.ONE_WAY, label: oneWay, testID: button.oneWay },
	{ type: DatePickerSelectionType.ROUND_TRIP, label: roundTrip, testID: button.roundTrip },
];

/** One way or there and back; the next search begins with the same. */
export function TypeSelect() {
	const styles = getStyles(useTheme());
	const selected = useDatePickerSelectionStore(({ type }) => type);
	const setType = useDatePickerSelectionStore((store) => store.setType);

	const didTap = (type: DatePickerSelectionType) => {
		// A second tap on the same tab writes to neither.
		if (type === selected) return;
		LocalDataStorage.setMostRecentFlightSearchType(type);
		setType(type);
	};
	return (
		<View role="tablist" style={styles.row}>
			{types.map(({ type, label, testID }) => (
				<Pressable
					key={type}
					aria-selected={type === selected}
					onPress={() => didTap(type)}
					role="tab"
					style={[styles.tab, type === selected && styles.selectedTab]}
					testID={testID}
				>
					<FittedText style={[styles.label, type === selected && styles.selectedLabel]}>
						{inCapitals(label)}
					</FittedText>
				</Pressable>
			))}
		</View>
	);
}

/**
 * The line is the resting colour with 4c as its alpha, 76 of 255 or about 30 per cent.
 */
const palette = {
	light: { rest: '#8d90a3', line: '#8d90a34c', selected: Colors.greyishBrownEight },
	dark: { rest: '#8d90a3', line: '#8d90a34c', selected: DarkColors.greyishBrownSeven },
};

const getStyles = themedStyle(palette, ({ rest, line, selected }) =>
	StyleSheet.create({
		row: { flexDirection: 'row' },
		tab: {
			alignItems: 'center',
			borderBottomColor: line,
			borderBottomWidth: 2,
			flex: 1,
			height: 44,
			justifyContent: 'center',
			paddingHorizontal: 8,
		},
		selectedTab: { borderBottomColor: selected },
		label: { color: rest, fontFamily: Fonts.black, fontSize: 13 },
		selectedLabel: { color: selected },
	}),
);
