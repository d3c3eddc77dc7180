import { type ReactNode, useRef } from 'react';
import {
	ScrollView,
	type StyleProp,
	StyleSheet,
	Text,
	type TextStyle,
	useWindowDimensions,
	View,
} from 'react-native';
import { publish } from '@/core/bus/bus';
import { EVENTS_ALERT_DID_DISMISS } from '@/core/constants/topics';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Colors, DarkColors } from '../theme/Colors';
import { Fonts, themedStyle, useTheme } from '../theme/theme';
import { PopupButton } from './PopupButton';

const MAX_WIDTH = 300;

export interface BasePopupProps {
	title?: string;
	titleStyle?: StyleProp<TextStyle>;
	okButtonTitle?: string;
	okAction?: () => void;
	okButtonDestructive?: boolean;
	okButtonTestID?: string;
	okButtonEnabled?: boolean;
	cancelButtonTitle?: string;
	cancelAction?: () => void;
	cancelButtonTestID?: string;
	showCancelButton?: boolean;
	/** False leaves the popup open after the tap, for one that checks its input first. */
	hideOnOk?: boolean;
	hideOnCancel?: boolean;
	children?: ReactNode;
}

/** The frame of the standard popups: heading, scrolling content, Cancel and OK. */
export function BasePopup({
	title,
	titleStyle,
	okButtonTitle = LocalizedStrings.alerts.ok,
	okAction,
	okButtonDestructive = false,
	okButtonTestID,
	okButtonEnabled = true,
	cancelButtonTitle = LocalizedStrings.alerts.cancel,
	cancelAction,
	cancelButtonTestID,
	showCancelButton = true,
	hideOnOk = true,
	hideOnCancel = true,
	children,
}: BasePopupProps) {
	const styles = getStyles(useTheme());
	const { width, height } = useWindowDimensions();
	const isAnswered = useRef(false);

	// The first answer that closes the popup is the only one: a second tap may reach it on its way out.
	const answer = (hide: boolean, action: (() => void) | undefined) => {
		if (isAnswered.current) return;
		isAnswered.current = hide;
		if (hide) publish(EVENTS_ALERT_DID_DISMISS);
		action?.();
	};

	return (
		<View style={[styles.frame, { width: Math.min(width - 80, MAX_WIDTH) }]}>
			{!!title && (
				<Text accessibilityRole="header" style={[styles.title, titleStyle]}>
					{title}
				</Text>
			)}
			<ScrollView
				alwaysBounceVertical={false}
				bounces={false}
				contentContainerStyle={styles.content}
				style={{ flexGrow: 0, maxHeight: height / 2 }}
			>
				{children}
			</ScrollView>
			<View style={styles.buttons}>
				{showCancelButton && (
					<PopupButton
						align="left"
						onPress={() => answer(hideOnCancel, cancelAction)}
						testID={cancelButtonTestID}
						textStyle={styles.cancelLabel}
						title={cancelButtonTitle}
					/>
				)}
				<PopupButton
					align={showCancelButton ? 'right' : 'center'}
					disabled={!okButtonEnabled}
					onPress={() => answer(hideOnOk, okAction)}
					testID={okButtonTestID}
					textStyle={[
						styles.okLabel,
						okButtonDestructive && styles.destructive,
						!okButtonEnabled && styles.disabled,
					]}
					title={okButtonTitle}
				/>
			</View>
		</View>
	);
}

const palette = {
	light: {
		background: Colors.white,
		text: Colors.greyishBrownFour,
		disabled: Colors.greyishThree,
		separator: Colors.whiteSix,
	},
	dark: {
		background: DarkColors.white,
		text: DarkColors.greyishBrownSeven,
		disabled: DarkColors.placeholder,
		separator: DarkColors.border,
	},
};

const getStyles = themedStyle(palette, (colors) =>
	StyleSheet.create({
		frame: {
			backgroundColor: colors.background,
			borderRadius: 8,
			marginBottom: DeviceProfile.hasNotch ? 90 : 30,
			overflow: 'hidden',
			paddingTop: 30,
		},
		title: {
			color: colors.text,
			fontFamily: Fonts.mediumTwo,
			fontSize: 16,
			marginBottom: 25,
			paddingHorizontal: 20,
			textAlign: 'center',
		},
		content: { paddingHorizontal: 20 },
		buttons: {
			borderTopColor: colors.separator,
			borderTopWidth: 1,
			flexDirection: 'row',
			marginTop: 5,
			minHeight: 44,
		},
		cancelLabel: { color: colors.text, fontFamily: Fonts.light },
		okLabel: { color: colors.text, fontFamily: Fonts.mediumTwo },
		destructive: { color: 'rgb(220, 83, 56)', fontFamily: Fonts.bold },
		disabled: { color: colors.disabled },
	}),
);
