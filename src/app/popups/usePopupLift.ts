/*
 * Turns the keyboard's top edge into an upward shift that depends on platform and mode; without a
 * keyboard frame, nothing counts as covered.
 */
import { useWindowDimensions } from 'react-native';
import type { ModalDisplayMode } from '@/core/constants/topics';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { drawsBeneathBars } from '@/core/device/drawsBeneathBars';
import { useKeyboardFrame } from '@/ui/keyboard/useKeyboardFrame';

/** How far the content moves up to stay clear of the keyboard. */
export function usePopupLift(mode: ModalDisplayMode, contentHeight: number): number {
	const { height } = useWindowDimensions();
	const keyboardTop = useKeyboardFrame()?.top ?? height;
	const covered = Math.max(0, height - keyboardTop);
	if (DeviceProfile.isIOS) return mode === 'alert' ? covered / 2 : 0;
	if (mode !== 'bottom' || !drawsBeneathBars()) return 0;
	// The free room above caps the lift: with a window of 800, content of 700 and 300 covered, it
	// is 100.
	return Math.min(covered, Math.max(0, height - contentHeight));
}
