/*
 * Hands the moment to the time wheels as a Date, in steps of 30 minutes, and reports the picked
 * one in milliseconds.
 */
import type { TimePickerProps } from '../contracts/SelectionList';
import { DateTimeWheels } from './DateTimeWheels';

export const TimePicker = ({ value, onChange, label, isDark, testID }: TimePickerProps) => (
	<DateTimeWheels
		isDark={isDark}
		label={label}
		minuteInterval={30}
		mode="time"
		onValueChange={(_event, date) => onChange(date.getTime())}
		testID={testID}
		value={new Date(value)}
	/>
);
