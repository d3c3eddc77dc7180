/*
 * Puts a back arrow in a header, which closes the screen unless the caller passes an action.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { Images } from '../images/Images';
import { HeaderButton } from './HeaderButton';

interface Props {
	/** Takes the place of closing the screen. */
	action?: () => void;
	tintColor?: string;
	style?: StyleProp<ViewStyle>;
	_testID?: string;
}

/**
 * A given `action` runs alone, so it has to close the screen itself if that is wanted. The rest of
 * the props go to the button unchanged.
 */
export function NavigationBarBackButton({ action, ...look }: Props) {
	const close = useCloseScreen();
	return (
		<HeaderButton
			label={LocalizedStrings.flights.booking.seatSelection.info.back}
			onPress={action ?? close}
			source={Images.navigation.back}
			{...look}
		/>
	);
}
