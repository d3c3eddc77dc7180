/*
 * Types React Navigation's hook with the root routes, so that screen names and their params are
 * checked.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { RootRoutes } from './RootRoutes';

export type AppNavigation = NativeStackNavigationProp<RootRoutes>;

export function useAppNavigation(): AppNavigation {
	return useNavigation<AppNavigation>();
}
