import { useEffect, useState } from 'react';
import {
	KeyboardAvoidingView,
	type KeyboardAvoidingViewProps,
	type StyleProp,
	useWindowDimensions,
	type ViewStyle,
} from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { drawsBeneathBars } from '@/core/device/drawsBeneathBars';
import type { KeyboardFrame } from '@/platform/contracts/Input';
import { keyboard } from '@/platform/screen/keyboard';
import { isFloating } from './isFloating';

/** React Native replaces the bottom padding, also without a keyboard: set it on a view inside. */
type Unpadded = ViewStyle & { [Side in 'padding' | 'paddingBottom' | 'paddingVertical']?: never };

interface Props extends Omit<KeyboardAvoidingViewProps, 'enabled' | 'style'> {
	style?: StyleProp<Unpadded>;
	/** The screen starts at the top of the window: its header is hidden or transparent. */
	hasNoHeaderAbove?: boolean;
}

const { height: headerHeight, statusBarHeight } = DeviceProfile.navigationBar;
const iosOffset = 65 + statusBarHeight;

/** Keeps its content above the keyboard, and ignores floating keyboards. */
export function AdjustedKeyboardAvoidingView({ hasNoHeaderAbove, ...props }: Props) {
	const frame = useLastKeyboardFrame();
	const { width } = useWindowDimensions();
	const { isIOS } = DeviceProfile;
	const androidOffset = hasNoHeaderAbove ? 0 : headerHeight + statusBarHeight;
	return (
		<KeyboardAvoidingView
			// Before Android 15 the system resizes the window itself.
			behavior={isIOS || drawsBeneathBars() ? 'padding' : undefined}
			keyboardVerticalOffset={isIOS ? iosOffset : androidOffset}
			{...props}
			enabled={!frame || coversContent(frame, width)}
		/>
	);
}

/** Keyboards with a height of exactly 271 don't cover content either. */
const coversContent = (frame: KeyboardFrame, windowWidth: number) =>
	!isFloating(frame, windowWidth) && frame.height !== 271;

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
