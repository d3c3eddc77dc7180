import { Roboto_300Light } from '@expo-google-fonts/roboto/300Light';
import { Roboto_500Medium } from '@expo-google-fonts/roboto/500Medium';
import { Roboto_700Bold } from '@expo-google-fonts/roboto/700Bold';
import { Roboto_900Black } from '@expo-google-fonts/roboto/900Black';
import { loadAsync } from 'expo-font';
import { Fonts } from './Fonts';

export const loadFonts = () =>
	loadAsync({
		[Fonts.light]: Roboto_300Light,
		[Fonts.medium]: Roboto_500Medium,
		[Fonts.bold]: Roboto_700Bold,
		[Fonts.black]: Roboto_900Black,
	});
