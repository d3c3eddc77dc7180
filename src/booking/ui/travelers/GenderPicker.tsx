/*
 * Shows the traveller's gender and opens a list to change it. The value is held by the owner as a
 * code, while the user sees the label that belongs to it.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { keyboard } from '@/platform/screen/keyboard';
import { SelectionList } from '@/platform/views/SelectionList';
import { GenderMapping } from '../../model/Traveler';
import { PickedValue } from '../ShownValue';

type Props = {
	/** A code of `GenderMapping`. */
	gender?: string;
	onChange: (gender: string) => void;
	style?: StyleProp<ViewStyle>;
};

const caption = LocalizedStrings.profile.travelers.form.gender;
/**
 * The list works with value and label, so the codes become the values that onChange reports.
 */
const rows = GenderMapping.map(({ code, label }) => ({ value: code, label }));

export function GenderPicker({ gender, onChange, style }: Props) {
	// The code stored on opening has to be that of the first row, or the wheel would show
	// something other than what is stored. An existing choice is left alone.
	const didOpen = () => {
		keyboard.dismiss();
		// The wheel on iOS shows its first row from the start, so that row is chosen.
		if (!gender && DeviceProfile.isIOS) onChange('M');
	};
	return (
		<PickedValue
			caption={caption}
			onOpen={didOpen}
			picker={(place) => (
				<SelectionList {...place} label={caption} onChange={onChange} rows={rows} value={gender} />
			)}
			style={style}
			value={rows.find(({ value }) => value === gender)?.label}
		/>
	);
}
