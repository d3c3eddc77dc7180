import { createNavigationContainerRef } from '@react-navigation/native';
import type { MainRoutes } from './RootRoutes';

/** The app's one navigation container, for code that runs without a screen. Screens use `useAppNavigation`. */
export const navigationRef = createNavigationContainerRef<MainRoutes>();
