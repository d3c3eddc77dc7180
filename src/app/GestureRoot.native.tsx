import type { ViewProps } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

export const GestureRoot = (view: ViewProps) => <GestureHandlerRootView {...view} />;
