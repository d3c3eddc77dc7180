import type { StyleProp, ViewStyle } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '../images/Images';
import { HeaderButton } from '../screen/navigationBarButtons';
import { TestIDGenerator } from '../testIds/TestIDGenerator';

interface Props {
	isMapShown: boolean;
	onToggle: () => void;
	style?: StyleProp<ViewStyle>;
}

const { viewTypeList, viewTypeMap } = LocalizedStrings.hotel;

/** Offers the other view of results that can be listed and mapped. */
export function ToggleViewTypeButton({ isMapShown, onToggle, style }: Props) {
	const { list, map } = Images.navigation;
	return (
		<HeaderButton
			_testID={TestIDGenerator.Hotels.toggleViewType}
			label={isMapShown ? viewTypeList : viewTypeMap}
			onPress={onToggle}
			source={isMapShown ? list : map}
			style={style}
		/>
	);
}
