/*
 * Shows the time of one end of a rental and lets the user pick another. A picked moment becomes a
 * time of day, and `withTime` turns that into a changed rental, or into nothing if the time isn't
 * accepted. Outside iOS the change is reported at once; on iOS it waits in `pending` until the
 * picker closes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { pickerMoment, timeOfDay } from '@/core/dates/timeOfDay';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { type RentalEnd, type RentalTimes, withTime } from '@/core/searches/rentalTimes';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { TimePicker } from '@/platform/views/TimePicker';
import { PickerField } from '@/ui/forms/PickerField';
import { SearchDetailText } from '@/ui/headers/SearchDetail';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';

interface Props {
	end: RentalEnd;
	rental: RentalTimes;
	onChange: (rental: RentalTimes) => void;
}

const { header } = TestIDGenerator.Cars.navigation;
const { carsPickupTime, carsDropoffTime } = LocalizedStrings.search;
const labels = { pickup: carsPickupTime, dropoff: carsDropoffTime };

/** Only accepts possible times. On iOS the wheel's last time applies when it closes. */
export function TimeButton({ end, rental, onChange }: Props) {
	// The last accepted time on iOS with the rental it leads to. If undefined, closing reports
	// nothing.
	const [pending, setPending] = useState<{ time: string; rental: RentalTimes }>();
	const [date, time] =
		end === 'pickup'
			? [rental.initialPickupDate, rental.initialPickupTime]
			: [rental.initialDropoffDate, rental.initialDropoffTime];

	// The field keeps showing the applied time while the picker shows the pending one.
	const shownTime = DateFormatter.carHeaderTimeFormat(date, time);

	const choose = (moment: number) => {
		const chosen = timeOfDay(moment);
		const changed = chosen === time ? undefined : withTime(rental, end, chosen);
		// Turning back to the current time cancels the pending change. From 15:00, a turn to 16:00
		// and back reports nothing, whereas a turn to 16:00 and on to a refused time keeps 16:00.
		if (chosen === time) setPending(undefined);
		else if (!changed) return;
		else if (DeviceProfile.isIOS) setPending({ time: chosen, rental: changed });
		else onChange(changed);
	};
	const close = () => {
		// `pending` is a constant of this render, so it can still be read after the state is
		// cleared.
		setPending(undefined);
		if (pending) onChange(pending.rental);
	};

	return (
		<PickerField
			label={labels[end]}
			onClose={close}
			picker={(place) => (
				<TimePicker
					{...place}
					onChange={choose}
					testID={header.timePicker(end)}
					textOf={DateFormatter.carsTimeFormat}
					value={pickerMoment(pending?.time ?? time)}
				/>
			)}
			style={styles.button}
			value={shownTime}
		>
			<View testID={header.time(end)}>
				<SearchDetailText>{shownTime}</SearchDetailText>
			</View>
		</PickerField>
	);
}

const styles = StyleSheet.create({ button: { paddingBottom: 8, paddingTop: 2 } });
