import { Roboto_400Regular } from '@expo-google-fonts/roboto/400Regular';
import { Roboto_500Medium } from '@expo-google-fonts/roboto/500Medium';
import { Roboto_700Bold } from '@expo-google-fonts/roboto/700Bold';
import { Roboto_900Black } from '@expo-google-fonts/roboto/900Black';
import { loadAsync } from 'expo-font';
// Import only the type: the theme reads texts, and the language isn't known yet.
import type { Fonts } from './theme';

export const loadFonts = () =>
	loadAsync({
		'Roboto-Light': Roboto_400Regular,
		'Roboto-Medium': Roboto_500Medium,
		'Roboto-Bold': Roboto_700Bold,
		'Roboto-Black': Roboto_900Black,
	} satisfies Record<(typeof Fonts)[keyof typeof Fonts], unknown>);
