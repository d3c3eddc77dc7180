/*
 * Draws one end of a car rental as two fields side by side, a day and a time. The two work
 * differently: a tap on the day just tells the parent, which has to open its own date picker,
 * while the time field brings its picker along and passes on the chosen value. Neither value is
 * kept here.
 */
import { Text, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { TimePicker } from '@/platform/TimePicker';
import { PickerField } from '@/ui/forms/PickerField';
import { Images } from '@/ui/images/Images';
import { useTheme } from '@/ui/theme/theme';
import { FormField } from '../form/FormField';
import { getFormStyles } from '../form/getFormStyles';

type Props = {
	/** "YYYY-MM-DD" */
	date: string;
	/** A time of day as a moment of the epoch's first day in UTC. */
	time: number;
	/** Of the time. */
	label: string;
	/**
	 * Carries no date, because the new one reaches this field through the date prop.
	 */
	onChangeDate: () => void;
	/**
	 * Gets a moment of the same kind as the time prop, so it can be passed back in unchanged.
	 */
	onChangeTime: (time: number) => void;
};

/**
 * Reports that the picker was opened, whether or not another time is chosen.
 */
const didOpen = () => AnalyticsHelper.addTapButtonEvent('change_time', 'Search', { type: 'car' });

/** A day and, beside it, the time. */
export function MomentField({ date, time, label, onChangeDate, onChangeTime }: Props) {
	// Kept in a variable because the time picker has to be told about the dark theme separately
	// from the styles.
	const theme = useTheme();
	const styles = getFormStyles(theme);
	return (
		<>
			<FormField
				label={LocalizedStrings.suggestions.selectDates}
				onPress={onChangeDate}
				picture={Images.search.calendar}
				style={styles.twoShares}
				text={DateFormatter.carsDateFormat(date)}
			/>
			<View style={styles.line} />
			<PickerField
				label={label}
				onOpen={didOpen}
				picker={(place) => (
					<TimePicker
						{...place}
						is24Hour={DeviceProfile.isUsing24HourClock}
						isDark={theme === 'dark'}
						onChange={onChangeTime}
						value={time}
					/>
				)}
				style={[styles.field, styles.oneShare, styles.centered]}
			>
				<Text style={styles.text}>{DateFormatter.carsTimeFormat(time)}</Text>
			</PickerField>
		</>
	);
}
