import { StyleSheet, Text, View } from 'react-native';
import { useIsOnline } from '@/contexts/useIsOnline';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { keptForScreenReaders } from '@/ui/text/keptForScreenReaders';
import { useReadOut } from '@/ui/text/LiveText';
import { Colors } from '@/ui/theme/Colors';
import { Fonts } from '@/ui/theme/theme';

/**
 * Shown above every screen while offline. It has its own space so that it doesn't cover a header,
 * and includes the status bar's: the safe area of the screens has to be measured below the banner.
 */
export function NetworkErrorBanner() {
	const isOnline = useIsOnline();
	useReadOut(isOnline ? '' : LocalizedStrings.errors.offline);
	if (isOnline) return null;
	return (
		<View
			{...keptForScreenReaders}
			accessibilityLiveRegion="polite"
			role="alert"
			style={styles.banner}
		>
			<Text style={styles.text}>{LocalizedStrings.errors.offline}</Text>
		</View>
	);
}

const styles = StyleSheet.create({
	banner: {
		backgroundColor: Colors.red_medium,
		paddingBottom: 8,
		paddingHorizontal: 16,
		paddingTop: DeviceProfile.navigationBar.statusBarHeight + 8,
	},
	text: {
		color: Colors.white,
		fontFamily: Fonts.medium,
		fontSize: 14,
		fontWeight: '500',
		textAlign: 'center',
	},
});
