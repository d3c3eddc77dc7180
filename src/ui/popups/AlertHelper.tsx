import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { publish } from '@/core/bus/bus';
import {
	EVENTS_ALERT_DID_DISMISS,
	EVENTS_ALERT_DID_SHOW,
	EVENTS_MODAL_DID_DISMISS,
	EVENTS_MODAL_DID_SHOW,
	type ModalDisplayMode,
} from '@/core/constants/topics';
import { TestIDGenerator } from '../testIds/TestIDGenerator';
import { Roles, Typography, themedStyle, useTheme } from '../theme/theme';
import { BasePopup, type BasePopupProps } from './BasePopup';
import { MarkupText } from './MarkupText';

type Answers = Pick<
	BasicPopupProps,
	'okButtonTitle' | 'okAction' | 'cancelButtonTitle' | 'cancelAction' | 'showHTML'
>;

const tag = /<\/?[a-z].*>/is;

/**
 * One button. What it leads to follows however the popup is closed: Android's "Back" says nothing else.
 * A text that holds a tag is drawn with its inline markup.
 */
function showInfo(title: string, text: string, okAction?: () => void): void {
	showBasicPopup({ title, text, showCancelButton: false, showHTML: tag.test(text) }, okAction);
}

function showOkCancel(title: string, text: string, answers: Answers): void {
	showBasicPopup({ title, text, ...answers });
}

function showOkDestructiveCancel(title: string, text: string, answers: Answers): void {
	showBasicPopup({ title, text, ...answers, okButtonDestructive: true });
}

function showBasicPopup(popup: BasicPopupProps, onLeave?: () => void): void {
	const component = <BasicPopup okButtonTestID={TestIDGenerator.Alert.button.ok} {...popup} />;
	publish(EVENTS_ALERT_DID_SHOW, { component, mode: 'alert', dismissible: false, onLeave });
}

function showCustom(component: ReactNode, mode: ModalDisplayMode = 'alert', dismissible = false) {
	publish(EVENTS_ALERT_DID_SHOW, { component, mode, dismissible });
}

function dismiss(): void {
	publish(EVENTS_ALERT_DID_DISMISS);
}

/**
 * Shows and closes popups from anywhere. Only one can be on the screen: a second one waits for a popup that is
 * leaving, so an answer may open the next question, but is dropped over one that stays. What tells how a request
 * ended goes through `useShowOutcome`, which waits for that one, too.
 */
export const AlertHelper = {
	showInfo,
	showOkCancel,
	showOkDestructiveCancel,
	showCustom,
	dismiss,
};

/** Full-screen sheets with a header. Showing one replaces whatever popup is on the screen. */
export const ModalHelper = {
	/** `onClose` runs when the sheet's own close button is tapped, not when the sheet is closed otherwise. */
	show(title: string | undefined, component: ReactNode, onClose?: () => void): void {
		publish(EVENTS_MODAL_DID_SHOW, { title, component, onClose });
	},
	dismiss(): void {
		publish(EVENTS_MODAL_DID_DISMISS);
	},
};

interface BasicPopupProps extends Omit<BasePopupProps, 'children'> {
	text: string;
	/** Draws the inline tags of `text` instead of showing them. */
	showHTML?: boolean;
}

function BasicPopup({ text, showHTML, ...frame }: BasicPopupProps) {
	const styles = getStyles(useTheme());
	const TextOrMarkup = showHTML ? MarkupText : Text;
	return (
		<BasePopup {...frame}>
			<TextOrMarkup style={[styles.text, showHTML && text.includes('<li') && styles.list]}>
				{text}
			</TextOrMarkup>
		</BasePopup>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		text: {
			...Typography.body2,
			color: colors.text,
			lineHeight: 20,
			paddingBottom: 20,
			textAlign: 'center',
		},
		/** Items begin below each other. */
		list: { textAlign: 'left' },
	}),
);
