import { View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useTheme } from '@/ui/theme/useTheme';
import { getFormStyles } from '../form/getFormStyles';
import { SearchButton } from '../form/SearchButton';

/** All there is while cars are searched for on the partner's site alone. */
export const CarSiteButton = ({ onPress }: { onPress: () => void }) => (
	<View style={getFormStyles(useTheme()).form}>
		<SearchButton onPress={onPress} title={LocalizedStrings.search.button.searchCars} />
	</View>
);
