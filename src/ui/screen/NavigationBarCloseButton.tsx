/*
 * Puts a cross in a header that can run an action, close the screen, or do both in that order.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { Images } from '../images/Images';
import { HeaderButton } from './HeaderButton';

interface Props {
	/** Runs before the screen closes. */
	action?: () => void;
	/** False leaves closing to `action`. */
	goBackAfter?: boolean;
	tintColor?: string;
	style?: StyleProp<ViewStyle>;
	_testID?: string;
}

export function NavigationBarCloseButton({ action, goBackAfter = true, ...look }: Props) {
	const close = useCloseScreen();
	return (
		<HeaderButton
			label={LocalizedStrings.profile.preferences.button.close}
			onPress={() => {
				// The call isn't awaited: if the action starts asynchronous work, the screen
				// closes while that still runs. An action that throws keeps the screen open.
				action?.();
				if (goBackAfter) close();
			}}
			source={Images.navigation.cross}
			{...look}
		/>
	);
}
