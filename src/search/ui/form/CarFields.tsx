/*
 * Provides the two car form rows that need more than a plain field: a date with a time, and the
 * country of the driver's license. Both are controlled: they show the value they are given and
 * report a change to the caller, who has to pass the new value back for it to appear.
 */
import { Text, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { getCountryName } from '@/core/countries';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { TimePicker } from '@/platform/views/TimePicker';
import { CountryPicker } from '@/ui/forms/CountryPicker';
import { PickerField } from '@/ui/forms/PickerField';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { FittedText } from '@/ui/text/FittedText';
import { useTheme } from '@/ui/theme/theme';
import { FormField } from './FormFields';
import { getFormStyles } from './getFormStyles';

type Props = {
	/** "YYYY-MM-DD" */
	date: string;
	/** The time of day, as a timestamp on 1 January 1970 in UTC. */
	time: number;
	/** For the time. */
	label: string;
	/**
	 * Carries no date: the caller opens its own date picker and later passes in the new date.
	 */
	onChangeDate: () => void;
	onChangeTime: (time: number) => void;
};

/**
 * Reported when the time picker opens, whether or not the time is changed afterwards.
 */
const didOpen = () => AnalyticsHelper.addTapButtonEvent('change_time', 'Search', { type: 'car' });

/** A date with its time beside it. */
export function MomentField({ date, time, label, onChangeDate, onChangeTime }: Props) {
	const styles = getFormStyles(useTheme());
	// Used both as the drawn text and as the value of PickerField. The value is needed because the
	// label is read out in place of the drawn text, which would leave the time unspoken.
	// TimePicker gets the same formatter, so its texts match.
	const shownTime = DateFormatter.carsTimeFormat(time);
	// A fragment without a container: the date, the divider and the time become direct children of
	// the caller's box, which lays them out.
	return (
		<>
			<FormField
				label={LocalizedStrings.suggestions.selectDates}
				onPress={onChangeDate}
				picture={Images.search.calendar}
				style={styles.twoShares}
				text={DateFormatter.carsDateFormat(date)}
			/>
			<View style={styles.divider} />
			<PickerField
				label={label}
				onOpen={didOpen}
				picker={(place) => (
					<TimePicker
						{...place}
						onChange={onChangeTime}
						textOf={DateFormatter.carsTimeFormat}
						value={time}
					/>
				)}
				style={[styles.field, styles.oneShare, styles.centered]}
				value={shownTime}
			>
				<Text style={styles.text}>{shownTime}</Text>
			</PickerField>
		</>
	);
}

type LicenseFieldProps = { country: string; onChange: (country: string) => void };

/** Prices depend on the driver's country. */
export function LicenseField({ country, onChange }: LicenseFieldProps) {
	const styles = getFormStyles(useTheme());
	// A code without a known name shows "US" in the sentence; country itself is still passed to
	// the picker unchanged. The same text is drawn and used as the label.
	const text = LocalizedStrings.search.carsDriversLicense(getCountryName(country) ?? 'US');
	return (
		<CountryPicker
			country={country}
			label={text}
			onCountryChange={onChange}
			style={[styles.box, styles.field]}
		>
			<FittedText minimumFontScale={0.7} style={[styles.text, styles.growing]}>
				{text}
			</FittedText>
			<Picture size={12} source={Images.rewards.chartChevronDown} />
		</CountryPicker>
	);
}
