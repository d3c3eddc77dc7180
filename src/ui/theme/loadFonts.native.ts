import { Roboto_400Regular } from '@expo-google-fonts/roboto/400Regular';
import { Roboto_500Medium } from '@expo-google-fonts/roboto/500Medium';
import { Roboto_700Bold } from '@expo-google-fonts/roboto/700Bold';
import { Roboto_900Black } from '@expo-google-fonts/roboto/900Black';
import { loadAsync } from 'expo-font';
import { Fonts } from './theme';

export const loadFonts = () =>
	loadAsync({
		[Fonts.light]: Roboto_400Regular,
		[Fonts.medium]: Roboto_500Medium,
		[Fonts.bold]: Roboto_700Bold,
		[Fonts.black]: Roboto_900Black,
	});
