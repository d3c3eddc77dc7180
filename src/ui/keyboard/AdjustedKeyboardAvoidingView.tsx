import { useEffect, useState } from 'react';
import {
	KeyboardAvoidingView,
	type KeyboardAvoidingViewProps,
	useWindowDimensions,
} from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import type { KeyboardFrame } from '@/platform/contracts/Input';
import { keyboard } from '@/platform/keyboard';

type Props = Omit<KeyboardAvoidingViewProps, 'enabled'>;

const iosOffset = 65 + DeviceProfile.navigationBar.statusBarHeight;

/** Keeps its content out of the keyboard's way, and stands still for keyboards that cover nothing. */
export function AdjustedKeyboardAvoidingView(props: Props) {
	const frame = useLastKeyboardFrame();
	const { width } = useWindowDimensions();
	return (
		<KeyboardAvoidingView
			behavior={DeviceProfile.isIOS ? 'padding' : undefined}
			keyboardVerticalOffset={DeviceProfile.isIOS ? iosOffset : 0}
			{...props}
			enabled={!frame || coversContent(frame, width)}
		/>
	);
}

/** Floating and split keyboards are narrower than the window; one of exactly 271 covers nothing either. */
const coversContent = (frame: { width: number; height: number }, windowWidth: number) =>
	frame.width >= windowWidth && frame.height !== 271;

function useLastKeyboardFrame() {
	const [frame, setFrame] = useState<KeyboardFrame>();
	useEffect(() => {
		const stops = [
			keyboard.subscribe('didShow', setFrame),
			keyboard.subscribe('willChangeFrame', setFrame),
		];
		return () => {
			for (const stop of stops) stop();
		};
	}, []);
	return frame;
}
