/*
 * Lays out a popup as a heading, a scrolling body and a row of buttons, and turns a tap on a
 * button into an answer. Both buttons go through `answer`, which publishes the dismiss event if
 * the popup should hide and then calls the caller's action. The popup doesn't unmount itself: that
 * is left to whoever listens to the event.
 */
import { type ReactNode, useRef } from 'react';
import {
	Pressable,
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
import { FittedText } from '../text/FittedText';
import { Fonts, Radius, Roles, Typography, themedStyle, useTheme } from '../theme/theme';
import { ScrollingBody } from './ScrollingBody';

const MAX_WIDTH = 300;

export interface BasePopupProps {
	title?: string;
	titleStyle?: StyleProp<TextStyle>;
	okButtonTitle?: string;
	okAction?: () => void;
	okButtonDestructive?: boolean;
	okButtonTestID?: string;
	/**
	 * False blocks the tap as well as changing the label's colour, so `okAction` can't run.
	 */
	okButtonEnabled?: boolean;
	cancelButtonTitle?: string;
	cancelAction?: () => void;
	cancelButtonTestID?: string;
	showCancelButton?: boolean;
	/** False keeps the popup open after a tap on OK, for popups that check their input first. */
	hideOnOk?: boolean;
	/**
	 * False leaves the popup open after Cancel; `cancelAction` runs either way.
	 */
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
	// A ref, since it changes at once: a second tap before the next render already sees it.
	// Nothing resets it, so a popup that asks again has to be mounted anew.
	const isAnswered = useRef(false);

	// Only the first answer counts: a second tap may hit the popup while it closes.
	const answer = (hide: boolean, action: (() => void) | undefined) => {
		if (isAnswered.current) return;
		// With `hide` false this stays false, so a popup that rejects its input can be answered
		// again.
		isAnswered.current = hide;
		// Goes out before the action: a popup that the action opens then finds this one closing
		// and waits, instead of being dropped.
		if (hide) publish(EVENTS_ALERT_DID_DISMISS);
		action?.();
	};

	// A window 360 wide gives a popup of 280; from 380 on it stays at 300. The body grows with its
	// content up to half the window's height, then scrolls.
	return (
		<View style={[styles.frame, { width: Math.min(width - 80, MAX_WIDTH) }]}>
			{!!title && (
				<Text accessibilityRole="header" style={[styles.title, titleStyle]}>
					{title}
				</Text>
			)}
			<ScrollingBody
				bounces={false}
				contentContainerStyle={styles.content}
				style={{ flexGrow: 0, maxHeight: height / 2 }}
			>
				{children}
			</ScrollingBody>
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

interface PopupButtonProps {
	title: string;
	align: 'left' | 'center' | 'right';
	disabled?: boolean;
	testID?: string;
	textStyle: StyleProp<TextStyle>;
	onPress: () => void;
}

/**
 * `textStyle` comes last, so its font and colour win over the label's own.
 */
function PopupButton({ title, align, disabled, testID, textStyle, onPress }: PopupButtonProps) {
	const styles = getStyles(useTheme());
	return (
		<Pressable
			accessibilityRole="button"
			disabled={disabled}
			hitSlop={{ top: 4, bottom: 4 }}
			onPress={onPress}
			style={({ pressed }) => [styles.button, styles[align], pressed && styles.pressed]}
			testID={testID}
		>
			<FittedText style={[styles.label, { textAlign: align }, textStyle]}>{title}</FittedText>
		</Pressable>
	);
}

/**
 * `left`, `center` and `right` are looked up by the value of `align`, so the names must match.
 * `disabled` is applied after `destructive`: a disabled destructive button keeps the bold font but
 * loses the red.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		frame: {
			backgroundColor: colors.surface,
			borderRadius: Radius.medium,
			marginBottom: DeviceProfile.hasNotch ? 90 : 30,
			overflow: 'hidden',
			paddingTop: 30,
		},
		title: {
			...Typography.heading,
			color: colors.text,
			marginBottom: 25,
			paddingHorizontal: 20,
			textAlign: 'center',
		},
		content: { paddingHorizontal: 20 },
		buttons: {
			borderTopColor: colors.line,
			borderTopWidth: 1,
			flexDirection: 'row',
			marginTop: 5,
			minHeight: 44,
		},
		button: { flex: 1, justifyContent: 'center', paddingVertical: 10 },
		// Long labels may reach the middle of the popup.
		left: { paddingLeft: 30, paddingRight: 8 },
		center: { paddingHorizontal: 30 },
		right: { paddingLeft: 8, paddingRight: 30 },
		pressed: { opacity: 0.75 },
		label: { color: colors.text, fontSize: 12 },
		cancelLabel: { fontFamily: Fonts.light },
		okLabel: { fontFamily: Fonts.medium },
		destructive: { color: 'rgb(220, 83, 56)', fontFamily: Fonts.bold },
		disabled: { color: colors.placeholder },
	}),
);
