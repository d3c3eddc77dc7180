/*
 * Draws a header button that names the view a press leads to, not the one on show: while the map
 * is shown, it offers the list. It keeps no state, so the parent has to change `isMapShown` in
 * `onToggle`.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '../images/Images';
import { HeaderButton } from '../screen/navigationBarButtons';
import { TestIDGenerator } from '../testIds/TestIDGenerator';

interface Props {
	isMapShown: boolean;
	disabled?: boolean;
	onToggle: () => void;
	style?: StyleProp<ViewStyle>;
}

/**
 * Read once when the module loads, not at each render.
 */
const { viewTypeList, viewTypeMap } = LocalizedStrings.hotel;

/** Switches results between list and map. */
export function ToggleViewTypeButton({ isMapShown, disabled, onToggle, style }: Props) {
	const { list, map } = Images.navigation;
	return (
		<HeaderButton
			_testID={TestIDGenerator.Hotels.toggleViewType}
			disabled={disabled}
			label={isMapShown ? viewTypeList : viewTypeMap}
			onPress={onToggle}
			source={isMapShown ? list : map}
			style={[style, disabled && styles.disabled]}
		/>
	);
}

const styles = StyleSheet.create({ disabled: { opacity: 0.4 } });
