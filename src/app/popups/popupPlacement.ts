import type { ViewStyle } from 'react-native';
import type { ModalDisplayMode } from '@/core/constants/topics';

const bottomSheet: ViewStyle = { bottom: 0, left: 0, position: 'absolute', right: 0 };

/** Where the content stands in the row that fills the screen. */
export const popupPlacement: Record<ModalDisplayMode, ViewStyle> = {
	alert: { alignSelf: 'center' },
	bottom: bottomSheet,
	fullScreenBottom: bottomSheet,
	leftPanel: { bottom: 0, left: 0, position: 'absolute', top: 0 },
	fullScreen: { bottom: 0, left: 0, position: 'absolute', right: 0, top: 0 },
};

/** How long the content takes to leave; the route follows then. */
export const getExitingTiming = (mode: ModalDisplayMode) =>
	mode === 'fullScreenBottom' ? 300 : 150;
