import type { StyleProp, ViewStyle } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '../images/Images';
import { HeaderButton } from './HeaderButton';

interface Props {
	onPress: () => void;
	disabled?: boolean;
	tintColor?: string;
	style?: StyleProp<ViewStyle>;
	_testID?: string;
}

export function NavigationBarShareButton(props: Props) {
	return (
		<HeaderButton
			label={LocalizedStrings.moreMenu.share}
			source={Images.navigation.share}
			{...props}
		/>
	);
}
