import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { pickerMoment, timeOfDay } from '@/core/dates/timeOfDay';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { TimePicker } from '@/platform/TimePicker';
import { PickerField } from '@/ui/forms/PickerField';
import { SearchDetailText } from '@/ui/headers/SearchDetail';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { isAhead, type RentalEnd } from '../../../model/results/carSearch';

interface Props {
	end: RentalEnd;
	/** "YYYY-MM-DD" */
	date: string;
	/** "HH:mm" */
	time: string;
	onChange: (time: string) => void;
}

const { header } = TestIDGenerator.Cars.navigation;
const { carsPickupTime, carsDropoffTime } = LocalizedStrings.search;
const labels = { pickup: carsPickupTime, dropoff: carsDropoffTime };

/** Times that have passed are not taken. The wheel of iOS stays open: what it shows last counts when it closes. */
export function TimeButton({ end, date, time, onChange }: Props) {
	const [pending, setPending] = useState<string>();

	const choose = (moment: number) => {
		const chosen = timeOfDay(moment);
		if (chosen === time) setPending(undefined);
		else if (!isAhead(date, chosen)) return;
		else if (DeviceProfile.isIOS) setPending(chosen);
		else onChange(chosen);
	};
	const close = () => {
		setPending(undefined);
		if (pending) onChange(pending);
	};

	return (
		<PickerField
			label={labels[end]}
			onClose={close}
			picker={(place) => (
				<TimePicker
					{...place}
					is24Hour={DeviceProfile.isUsing24HourClock}
					onChange={choose}
					testID={header.timePicker(end)}
					value={pickerMoment(pending ?? time)}
				/>
			)}
			style={styles.button}
		>
			<View testID={header.time(end)}>
				<SearchDetailText>{DateFormatter.carHeaderTimeFormat(date, time)}</SearchDetailText>
			</View>
		</PickerField>
	);
}

const styles = StyleSheet.create({ button: { paddingBottom: 8, paddingTop: 2 } });
