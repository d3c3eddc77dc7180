import type { RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { themedStyle, useTheme } from '@/ui/theme/theme';
import type { SearchModalRoutes } from '../../routes';
import { ConfirmButton } from './ConfirmButton';
import { Calendar } from './calendar/Calendar';
import { Flex } from './chart/Flex';
import { useDatePicker } from './useDatePicker';

/** One date or two for a search, with the prices of flights around them. */
export function DatePicker({ route }: { route: RouteProp<SearchModalRoutes, 'DatePicker'> }) {
	const { params } = route;
	const { isReady, prices, showsPrices } = useDatePicker(params);
	const styles = getStyles(useTheme());
	return (
		<SafeAreaView edges={DeviceProfile.isPad ? [] : ['bottom']} style={styles.screen}>
			{isReady && <Calendar prices={prices} showsPrices={showsPrices} viewType={params.viewType} />}
			<View style={styles.divider} />
			<View style={styles.chart}>{showsPrices && <Flex prices={prices} />}</View>
			<ConfirmButton params={params} />
			{!isReady && <LoadingScreen style={styles.screen} />}
		</SafeAreaView>
	);
}

const palette = {
	light: { background: Colors.white, divider: Colors.whiteSix },
	dark: { background: DarkColors.white, divider: DarkColors.placeholder },
};

const getStyles = themedStyle(palette, ({ background, divider }) =>
	StyleSheet.create({
		screen: { backgroundColor: background, flex: 1 },
		divider: { backgroundColor: divider, height: 1 },
		chart: { flex: 1 },
	}),
);
