import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
	Animated,
	Pressable,
	StyleSheet,
	useWindowDimensions,
	type View,
	type ViewStyle,
} from 'react-native';
import type { ModalDisplayMode } from '@/core/constants/topics';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { drawsBeneathBars } from '@/core/device/drawsBeneathBars';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { buttonIf } from '@/ui/buttons/buttonIf';
import { useKeyboardFrame } from '@/ui/keyboard/useKeyboardFrame';
import { onUILayer } from '@/ui/motion/onUILayer';
import { useAnimatedNumber } from '@/ui/motion/useAnimatedNumber';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';
import { useDialogFocus } from './useDialogFocus';

interface Props {
	mode: ModalDisplayMode;
	isLeaving: boolean;
	onBackgroundPress?: () => void;
	children: ReactNode;
}

const ENTERING_TIME = 250;

/** Dims the screen and slides the content in and out. */
export function PubSubModalWrapper({ mode, isLeaving, onBackgroundPress, children }: Props) {
	const window = useWindowDimensions();
	const [presence] = useState(() => new Animated.Value(0));
	const [contentHeight, setContentHeight] = useState(0);
	const dialog = useRef<View>(null);
	const hasEntered = useRef(false);
	const close = useCloseScreen();
	useDialogFocus(dialog, close);
	// Popups rise as fast as the keyboard.
	const lift = useAnimatedNumber(-usePopupLift(mode, contentHeight), { duration: 250 });

	useEffect(() => {
		Animated.timing(presence, {
			toValue: isLeaving ? 0 : 1,
			duration: isLeaving ? getExitingTiming(mode) : ENTERING_TIME,
			...onUILayer,
		}).start(() => {
			hasEntered.current = true;
		});
	}, [presence, isLeaving, mode]);

	// Ignore a double tap on the button that opened the popup: it would close the popup before it is
	// visible.
	const didPressBackground = () => hasEntered.current && onBackgroundPress?.();

	const from = (distance: number) =>
		presence.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] });
	const slide =
		mode === 'leftPanel'
			? { translateX: from(-window.width) }
			: { translateY: from(window.height) };
	const fadesOut = isLeaving && mode === 'fullScreenBottom';

	return (
		<Animated.View
			accessibilityViewIsModal
			style={[styles.container, mode === 'alert' && styles.centered]}
		>
			<Animated.View style={[StyleSheet.absoluteFill, styles.dimmed, { opacity: presence }]} />
			<Pressable
				{...buttonIf(!!onBackgroundPress)}
				accessibilityLabel={onBackgroundPress && LocalizedStrings.profile.preferences.button.close}
				// VoiceOver otherwise taps the middle of the background, which the popup may cover.
				onAccessibilityTap={didPressBackground}
				onPress={didPressBackground}
				style={StyleSheet.absoluteFill}
				testID={TestIDGenerator.PubSubModal.PubSubModalWrapper.background}
			/>
			<Animated.View
				aria-modal
				onAccessibilityEscape={close}
				onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
				ref={dialog}
				role="dialog"
				style={[
					styles.dialog,
					popupPlacement[mode],
					{ transform: [slide, { translateY: lift }] },
					fadesOut && { opacity: presence },
					// A closing popup ignores taps; the background keeps them from the screen below.
					isLeaving && styles.deaf,
				]}
				tabIndex={-1}
			>
				{children}
			</Animated.View>
		</Animated.View>
	);
}

const styles = StyleSheet.create({
	container: { flex: 1, flexDirection: 'row' },
	centered: { justifyContent: 'center' },
	deaf: { pointerEvents: 'none' },
	// The dialog gets the focus only to lead the keyboard into it, so it needs no outline.
	dialog: { outlineStyle: 'solid', outlineWidth: 0 },
	dimmed: { backgroundColor: Colors.black40 },
});

const bottomSheet: ViewStyle = { bottom: 0, left: 0, position: 'absolute', right: 0 };

/** The position of the content in the full-screen row. */
const popupPlacement: Record<ModalDisplayMode, ViewStyle> = {
	alert: { alignSelf: 'center' },
	bottom: bottomSheet,
	fullScreenBottom: bottomSheet,
	leftPanel: { bottom: 0, left: 0, position: 'absolute', top: 0 },
	fullScreen: { bottom: 0, left: 0, position: 'absolute', right: 0, top: 0 },
};

/** Milliseconds until the content has slid out and the route can be removed. */
export const getExitingTiming = (mode: ModalDisplayMode) =>
	mode === 'fullScreenBottom' ? 300 : 150;

/** How far the content moves up to avoid the keyboard. */
export function usePopupLift(mode: ModalDisplayMode, contentHeight: number): number {
	const { height } = useWindowDimensions();
	const keyboardTop = useKeyboardFrame()?.top ?? height;
	const covered = Math.max(0, height - keyboardTop);
	if (DeviceProfile.isIOS) return mode === 'alert' ? covered / 2 : 0;
	if (mode !== 'bottom' || !drawsBeneathBars()) return 0;
	return Math.min(covered, Math.max(0, height - contentHeight));
}
