import DateTimePicker, { type IOSNativeProps } from '@react-native-community/datetimepicker';

type Props = Pick<
	IOSNativeProps,
	'maximumDate' | 'minimumDate' | 'minuteInterval' | 'mode' | 'onValueChange' | 'testID' | 'value'
> & { label: string; isDark: boolean };

/** iOS leaves out the moment 0, and its wheels would show the current date and time. */
const shown = (value: Date) => (value.getTime() === 0 ? new Date(1) : value);

/** The wheels of iOS for a date or time in UTC. */
export const DateTimeWheels = ({ label, isDark, value, ...choice }: Props) => (
	<DateTimePicker
		{...choice}
		accessibilityLabel={label}
		display="spinner"
		textColor={isDark ? 'white' : 'black'}
		timeZoneName="UTC"
		value={shown(value)}
	/>
);
