import { useRoute } from '@react-navigation/native';
import { isScreenOpen } from '@/navigation/isScreenOpen';
import { afterPopup } from './afterPopup';

/**
 * For popups that tell how a request of this screen ended:
 * `showOutcome(() => AlertHelper.showInfo(title, text))`.
 * Waits until the popup on the screen has gone, and shows nothing when this screen has closed meanwhile.
 * What a popup's own content has to say after closing it goes through `afterPopup`.
 */
export function useShowOutcome(): (show: () => void) => void {
	const { key } = useRoute();
	return (show) =>
		afterPopup(() => {
			if (isScreenOpen(key)) show();
		});
}
