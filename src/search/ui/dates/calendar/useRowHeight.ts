import { useWindowDimensions } from 'react-native';
import { Constants } from '@/core/constants/Constants';
import { VISIBLE_WEEKS } from '../../../model/dates/calendarWeeks';

/** What stands above and below the days, with a low chart. */
const SURROUNDINGS = 340;

/** Still holds a day's number and its price: in lower windows fewer weeks are in view. */
const MIN_HEIGHT = 36;

/** The rows grow with the width, but leave the button in a low window. */
export function useRowHeight(hasTypes: boolean) {
	const { width, height } = useWindowDimensions();
	const wanted = Math.min(width, Constants.CALENDAR_MAX_WIDTH) - (hasTypes ? 112 : 68);
	const possible = Math.floor(Math.min(wanted, height - SURROUNDINGS) / VISIBLE_WEEKS);
	return Math.max(possible, MIN_HEIGHT);
}
