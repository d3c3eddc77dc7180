/*
 * Gives the promotions screen its translated title and puts the app's own back button on the left
 * of the header.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { NavigationBarBackButton } from '@/ui/screen/navigationBarButtons';

export const PromotionsNavigationOptions: NativeStackNavigationOptions = {
	title: LocalizedStrings.promotions.title,
	headerLeft: () => <NavigationBarBackButton />,
};
