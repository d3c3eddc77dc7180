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
 * A popup with one button. `okAction` runs however it is closed: Android's "Back" is no other
 * answer. Tags in the text are rendered as markup.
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
 * Shows and closes popups from anywhere. Only one can be on the screen: a second one waits for a
 * popup that is closing, so an answer may open the next question, but it is dropped while another
 * popup stays open. Use `useShowOutcome` to tell how a request ended: it waits for that one, too.
 */
export const AlertHelper = {
	showInfo,
	showOkCancel,
	showOkDestructiveCancel,
	showCustom,
	dismiss,
};

/** Full-screen sheets with a header. A new one replaces any open popup. */
export const ModalHelper = {
	/** `onClose` is only called by the sheet's own close button. */
	show(title: string | undefined, component: ReactNode, onClose?: () => void): void {
		publish(EVENTS_MODAL_DID_SHOW, { title, component, onClose });
	},
	dismiss(): void {
		publish(EVENTS_MODAL_DID_DISMISS);
	},
};

interface BasicPopupProps extends Omit<BasePopupProps, 'children'> {
	text: string;
	/** Renders the inline tags of `text` instead of showing them. */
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
		/** Aligns the items of a list. */
		list: { textAlign: 'left' },
	}),
);
