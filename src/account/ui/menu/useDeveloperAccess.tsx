import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { Constants } from '@/core/constants/Constants';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { useAppNavigation } from '@/navigation/navigation';
import { TarvolinTextInput } from '@/ui/forms/TarvolinTextInput';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { BasePopup } from '@/ui/popups/BasePopup';

const tapsNeeded = 7;

/** A build without a code lets nobody in. */
const isAccessCode = (text: string) => text !== '' && text === Constants.DEV_SETTINGS_ACCESS_CODE;

/** Gives what a tap on the app's version does: seven in one visit lead to the developer settings. */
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
		// Whoever has changed switches has been inside.
		if (LocalDataStorage.getConfigOverrides()) open();
		else
			AlertHelper.showCustom(<TextInputPopup okAction={(text) => isAccessCode(text) && open()} />);
	};
}

/** Asks for one line of text. */
function TextInputPopup({ okAction }: { okAction: (text: string) => void }) {
	const [text, setText] = useState('');
	return (
		<BasePopup okAction={() => okAction(text)} okButtonTitle="OK">
			<TarvolinTextInput
				accessibilityLabel="Access code"
				autoCapitalize="none"
				autoCorrect={false}
				onChangeText={setText}
				value={text}
			/>
		</BasePopup>
	);
}
