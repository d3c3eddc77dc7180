import { AlertHelper } from '../popups/AlertHelper';
import { SHEET_MODE, sheetFrame } from '../popups/sheetModes';
import { getTheme } from '../theme/theme';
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
			style={sheetFrame(getTheme())}
		/>,
		SHEET_MODE,
		true,
	);
}
