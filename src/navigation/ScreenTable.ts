import type { ParamListBase, RouteProp, Theme } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

/** Header options in the colours of the theme that is on show. */
export type ThemedOptions = (screen: { theme: Theme }) => NativeStackNavigationOptions;

/**
 * The screens that a feature offers to the navigators, each with its header options.
 * A header part that needs the route's parameters is a component that reads them itself.
 */
export type ScreenTable<Routes extends ParamListBase> = {
	[Name in keyof Routes]: {
		/** A component, or a navigator with screens of its own. */
		screen: ComponentType<{ route: RouteProp<Routes, Name> }> | ComponentType;
		options?: NativeStackNavigationOptions | ThemedOptions;
	};
};
