import { AlertHelper } from '../popups/AlertHelper';
import { SHEET_MODE, sheetFrame } from '../popups/sheetModes';
import { getTheme } from '../theme/theme';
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
			style={sheetFrame(getTheme())}
		/>,
		SHEET_MODE,
		true,
	);
}
