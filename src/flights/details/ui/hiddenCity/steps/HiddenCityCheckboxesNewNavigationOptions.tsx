import type { ThemedOptions } from '@/navigation/ScreenTable';
import { getLightHeaderOptions } from '@/ui/theme/headerOptions';
import { CloseWarningsButton } from '../CloseWarningsButton';

/** The screen has its title below the bar. */
export const HiddenCityCheckboxesNewNavigationOptions: ThemedOptions = ({ theme }) => ({
	...getLightHeaderOptions(theme.dark ? 'dark' : 'light'),
	title: '',
	headerLeft: CloseWarningsButton,
});
