/*
 * Roots the views for gestures; `onTouchStart` follows the spread, so it replaces a caller's.
 */
import type { ViewProps } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { didTouchApp } from '@/platform/screen/aboveApp';

export const GestureRoot = (view: ViewProps) => (
	<GestureHandlerRootView {...view} onTouchStart={didTouchApp} />
);
