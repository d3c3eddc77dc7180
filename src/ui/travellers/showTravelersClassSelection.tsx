import { DeviceProfile } from '@/core/device/DeviceProfile';
import { AlertHelper } from '../popups/AlertHelper';
import { SHEET_MODE } from '../popups/sheetModes';
import { AlertStyle } from '../theme/shadows';
import {
	TravelersClassSelection,
	type TravelersClassSelectionProps,
} from './TravelersClassSelection';

/** Opens the sheet over the screen; "Done" closes it and then hands the choice over. */
export function showTravelersClassSelection({
	onDone,
	...choice
}: Omit<TravelersClassSelectionProps, 'style'>) {
	AlertHelper.showCustom(
		<TravelersClassSelection
			{...choice}
			onDone={(passengers, fareClass) => {
				AlertHelper.dismiss();
				onDone(passengers, fareClass);
			}}
			style={
				DeviceProfile.isPad && [AlertStyle, { overflow: 'hidden', width: AlertStyle.maxWidth }]
			}
		/>,
		SHEET_MODE,
		true,
	);
}
