import { StyleSheet, Text, View } from 'react-native';
import { useIsOnline } from '@/contexts/useIsOnline';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Colors } from '@/ui/theme/Colors';
import { Fonts } from '@/ui/theme/theme';

/** Lies over every screen as long as there is no connection. Taps reach the header beneath it. */
export function NetworkErrorBanner() {
	if (useIsOnline()) return null;
	return (
		<View accessibilityLiveRegion="polite" role="alert" style={styles.banner}>
			<Text style={styles.text}>{LocalizedStrings.errors.offline}</Text>
		</View>
	);
}

const styles = StyleSheet.create({
	banner: {
		backgroundColor: Colors.red_medium,
		left: 0,
		paddingBottom: 8,
		paddingHorizontal: 16,
		paddingTop: DeviceProfile.navigationBar.statusBarHeight + 8,
		pointerEvents: 'none',
		position: 'absolute',
		right: 0,
		top: 0,
	},
	text: {
		color: Colors.white,
		fontFamily: Fonts.medium,
		fontSize: 14,
		fontWeight: '500',
		textAlign: 'center',
	},
});
