import type { ReactNode } from 'react';
import {
	type StyleProp,
	StyleSheet,
	Text,
	type TextStyle,
	useWindowDimensions,
	View,
	type ViewStyle,
} from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { Button } from '../buttons/Button';
import { Picture } from '../images/Picture';
import { Colors, DarkColors } from '../theme/Colors';
import { Style } from '../theme/Style';
import { Fonts, themedStyle, useTheme } from '../theme/theme';
import { type EmptyScreenContent, emptyScreenContent } from './emptyScreenContent';

interface Props extends EmptyScreenContent {
	/** The error of the last load. For want of a connection the screen says so instead. */
	fetchError?: Error | null;
	/** What "Retry" does offline; without it the button keeps its own action. */
	retry?: () => void;
	subtitle?: string;
	/** What stands above the list that this view fills. */
	hasFiltersBar?: boolean;
	hasSelectedDeparture?: boolean;
	/** Stands under the picture. */
	children?: ReactNode;
	style?: StyleProp<ViewStyle>;
	textStyle?: StyleProp<TextStyle>;
	testID?: string;
}

/** What a list or a screen shows when it has nothing to show. */
export function NoResultsScreen({
	fetchError,
	retry,
	subtitle,
	hasFiltersBar,
	hasSelectedDeparture,
	children,
	style,
	textStyle,
	testID,
	...wanted
}: Props) {
	const { height } = useWindowDimensions();
	const styles = getStyles(useTheme());
	const content = emptyScreenContent(wanted, fetchError, retry);
	return (
		<View
			style={[
				styles.screen,
				{ minHeight: height - heightAround(hasFiltersBar, hasSelectedDeparture) },
				hasSelectedDeparture && styles.aboveDeparture,
				style,
			]}
			testID={testID}
		>
			{content.image && (
				<View style={styles.image}>
					<Picture source={content.image} />
				</View>
			)}
			{children}
			{!!content.message && <Text style={[styles.message, textStyle]}>{content.message}</Text>}
			{!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
			{content.showButton && (
				<Button onPress={content.buttonAction} style={styles.button} text={content.buttonTitle} />
			)}
		</View>
	);
}

function heightAround(hasFiltersBar = false, hasSelectedDeparture = false) {
	const { hasNotch, navigationBar } = DeviceProfile;
	const aboveList = hasSelectedDeparture ? 190 : hasFiltersBar ? 60 : 0;
	return 50 + navigationBar.height + (hasNotch ? 20 : 0) + aboveList;
}

const palette = {
	light: { background: Colors.white, message: Colors.marine, subtitle: Colors.slate },
	dark: {
		background: DarkColors.white,
		message: DarkColors.marine,
		subtitle: DarkColors.battleshipGrey,
	},
};

const getStyles = themedStyle(palette, (colors) =>
	StyleSheet.create({
		screen: {
			alignItems: 'center',
			backgroundColor: colors.background,
			justifyContent: 'center',
			paddingBottom: DeviceProfile.isPad ? 120 : 90,
		},
		aboveDeparture: { paddingBottom: 300 },
		image: { marginBottom: 46 },
		message: {
			color: colors.message,
			fontFamily: Fonts.medium,
			fontSize: Style.compatibleFontSize(14),
			lineHeight: 22,
			marginBottom: 27,
			marginHorizontal: 60,
			textAlign: 'center',
		},
		subtitle: {
			color: colors.subtitle,
			fontFamily: Fonts.light,
			fontSize: Style.compatibleFontSize(14),
			lineHeight: 20,
			marginBottom: 27,
			marginHorizontal: 30,
			textAlign: 'center',
			top: -10,
		},
		button: { borderRadius: 4, height: 40, width: 240 },
	}),
);
