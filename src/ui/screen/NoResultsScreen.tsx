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
import { isConnectionLost } from '@/core/backend/backendErrors';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button } from '../buttons/Button';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';
import type { PictureSource } from '../images/PictureSource';
import { Style } from '../theme/Style';
import { Fonts, Radius, Roles, themedStyle, useTheme } from '../theme/theme';

interface EmptyScreenContent {
	image?: PictureSource;
	message?: string;
	/** By default a button appears only when the connection has failed. */
	showButton?: boolean;
	buttonTitle?: string;
	buttonAction?: () => void;
}

/**
 * The content of an empty screen. If the last load failed because there was no connection, it says
 * so and offers a retry instead.
 */
export function emptyScreenContent(
	content: EmptyScreenContent,
	fetchError?: Error | null,
	retry?: () => void,
): EmptyScreenContent {
	if (!isConnectionLost(fetchError)) return content;
	return {
		image: Images.shared.offlinePlaceholder,
		message: LocalizedStrings.errors.offline,
		showButton: content.showButton ?? true,
		buttonTitle: LocalizedStrings.errors.retry,
		buttonAction: retry ?? content.buttonAction,
	};
}

interface Props extends EmptyScreenContent {
	/** The error of the last load. If it was a missing connection, the screen shows that instead. */
	fetchError?: Error | null;
	/** The action of "Retry" when offline; by default `buttonAction`. */
	retry?: () => void;
	subtitle?: string;
	/** What the list shows above this view, which fills the remaining height. */
	hasFiltersBar?: boolean;
	hasSelectedDeparture?: boolean;
	/** Shown below the picture. */
	children?: ReactNode;
	style?: StyleProp<ViewStyle>;
	textStyle?: StyleProp<TextStyle>;
	testID?: string;
}

/** Shown by lists and screens without content. */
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

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: {
			alignItems: 'center',
			justifyContent: 'center',
			paddingBottom: DeviceProfile.isPad ? 120 : 90,
		},
		aboveDeparture: { paddingBottom: 300 },
		image: { marginBottom: 46 },
		message: {
			color: colors.text,
			fontFamily: Fonts.medium,
			fontSize: Style.compatibleFontSize(14),
			lineHeight: 22,
			marginBottom: 27,
			marginHorizontal: 60,
			textAlign: 'center',
		},
		subtitle: {
			color: colors.mutedText,
			fontFamily: Fonts.light,
			fontSize: Style.compatibleFontSize(14),
			lineHeight: 20,
			marginBottom: 27,
			marginHorizontal: 30,
			textAlign: 'center',
			top: -10,
		},
		button: { borderRadius: Radius.medium, height: 40, width: 240 },
	}),
);
