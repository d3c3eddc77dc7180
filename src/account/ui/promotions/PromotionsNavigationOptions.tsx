import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { NavigationBarBackButton } from '@/ui/screen/NavigationBarBackButton';

export const PromotionsNavigationOptions: NativeStackNavigationOptions = {
	title: LocalizedStrings.promotions.title,
	headerLeft: () => <NavigationBarBackButton />,
};
