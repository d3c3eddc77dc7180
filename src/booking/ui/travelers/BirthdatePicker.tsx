import { type Ref, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { dayjs } from '@/core/dates/dayjs';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { SelectionListHandle } from '@/platform/contracts/SelectionList';
import { keyboard } from '@/platform/screen/keyboard';
import { DateField } from '@/platform/views/DateField';
import { PickedValue } from '../ShownValue';

type Props = {
	/** "YYYY-MM-DD" */
	birthday?: string;
	/** The earliest selectable date, in milliseconds. */
	minimumDateTimestamp?: number;
	/** Years. Without an earliest date, the picker starts that many years ago. */
	minimumAge?: number;
	onChange: (birthday: string) => void;
	/** Opens the picker from code. */
	ref?: Ref<SelectionListHandle>;
	style?: StyleProp<ViewStyle>;
};

const { alerts, profile } = LocalizedStrings;
const texts = { ok: alerts.ok, cancel: alerts.cancel };

export function BirthdatePicker({
	birthday,
	minimumDateTimestamp,
	minimumAge,
	onChange,
	ref,
	style,
}: Props) {
	const [now] = useState(() => dayjs.utc());
	const earliest = minimumDateTimestamp ?? now.subtract(120, 'year').valueOf();
	// The earliest dates for a child may be too early for the flight.
	const start = minimumDateTimestamp
		? (minimumDateTimestamp + now.valueOf()) / 2
		: now.subtract(minimumAge ?? 20, 'year').valueOf();
	const value = birthday ? dayjs.utc(birthday) : dayjs.utc(start);

	const store = (moment: number) => onChange(DateFormatter.jsUtcDateObjectToAPIFormat(moment));
	const didOpen = () => {
		keyboard.dismiss();
		// The wheels on iOS show a date from the start, so it is set. Android's dialog has to be
		// confirmed.
		if (!birthday && DeviceProfile.isIOS) store(start);
	};
	return (
		<PickedValue
			caption={profile.travelers.form.birthDate}
			onOpen={didOpen}
			picker={(place) => (
				<DateField
					{...place}
					earliest={earliest}
					latest={now.subtract(minimumAge ?? 0, 'year').valueOf()}
					onChange={store}
					texts={texts}
					value={value.isValid() ? value.valueOf() : start}
				/>
			)}
			ref={ref}
			style={style}
			value={birthday && DateFormatter.birthDateFormat(birthday)}
		/>
	);
}
