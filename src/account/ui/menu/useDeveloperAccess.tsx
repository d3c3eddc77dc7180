import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { Constants } from '@/core/constants/Constants';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { useAppNavigation } from '@/navigation/navigation';
import { TarvolinTextInput } from '@/ui/forms/TarvolinTextInput';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { BasePopup } from '@/ui/popups/BasePopup';

const tapsNeeded = 7;

/** Builds without an access code accept no text at all. */
const isAccessCode = (text: string) => text !== '' && text === Constants.DEV_SETTINGS_ACCESS_CODE;

/**
 * Returns the handler for taps on the app version. Seven taps in one visit open the developer
 * settings.
 */
export function useDeveloperAccess(): () => void {
	const navigation = useAppNavigation();
	const taps = useRef(0);
	useFocusEffect(
		useCallback(() => {
			taps.current = 0;
		}, []),
	);
	return () => {
		taps.current += 1;
		if (taps.current < tapsNeeded) return;
		taps.current = 0;
		const open = () => navigation.navigate('DevSettings');
		// If switches have been changed, the code was already entered once.
		if (LocalDataStorage.getConfigOverrides()) open();
		else
			AlertHelper.showCustom(<TextInputPopup okAction={(text) => isAccessCode(text) && open()} />);
	};
}

/** A popup with a field for the access code. */
function TextInputPopup({ okAction }: { okAction: (text: string) => void }) {
	const [text, setText] = useState('');
	return (
		<BasePopup okAction={() => okAction(text)} okButtonTitle="OK">
			<TarvolinTextInput
				accessibilityLabel="Access code"
				autoCapitalize="none"
				onChangeText={setText}
				value={text}
			/>
		</BasePopup>
	);
}
