import { DeviceProfile } from '@/core/device/DeviceProfile';
import { AlertHelper } from '../popups/AlertHelper';
import { SHEET_MODE } from '../popups/sheetModes';
import { AlertStyle } from '../theme/shadows';
import {
	RoomAndGuestNumberSelection,
	type RoomAndGuestNumberSelectionProps,
} from './RoomAndGuestNumberSelection';

/** Opens the sheet over the screen; "Done" closes it and then hands the choice over. */
export function showRoomAndGuestNumberSelection({
	onDone,
	...choice
}: Omit<RoomAndGuestNumberSelectionProps, 'style'>) {
	AlertHelper.showCustom(
		<RoomAndGuestNumberSelection
			{...choice}
			onDone={(numberOfRooms, passengers) => {
				AlertHelper.dismiss();
				onDone(numberOfRooms, passengers);
			}}
			style={
				DeviceProfile.isPad && [AlertStyle, { overflow: 'hidden', width: AlertStyle.maxWidth }]
			}
		/>,
		SHEET_MODE,
		true,
	);
}
