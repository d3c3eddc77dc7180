import type { ParamListBase, RouteProp, Theme } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

/** Header options in the colours of the current theme. */
export type ThemedOptions = (screen: { theme: Theme }) => NativeStackNavigationOptions;

/**
 * The screens of a feature with their header options, for the navigators.
 * A header part that needs the route's parameters is a component that reads them itself.
 */
export type ScreenTable<Routes extends ParamListBase> = {
	[Name in keyof Routes]: {
		/** A component, or a navigator with its own screens. */
		screen: ComponentType<{ route: RouteProp<Routes, Name> }> | ComponentType;
		options?: NativeStackNavigationOptions | ThemedOptions;
	};
};
