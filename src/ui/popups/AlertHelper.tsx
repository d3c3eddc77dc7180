import type { ReactNode } from 'react';
import { publish } from '@/core/bus/bus';
import {
	EVENTS_ALERT_DID_DISMISS,
	EVENTS_ALERT_DID_SHOW,
	type ModalDisplayMode,
} from '@/core/constants/topics';
import { TestIDGenerator } from '../testIds/TestIDGenerator';
import { BasicPopup, type BasicPopupProps } from './BasicPopup';

type Answers = Pick<
	BasicPopupProps,
	'okButtonTitle' | 'okAction' | 'cancelButtonTitle' | 'cancelAction' | 'showHTML'
>;

const tag = /<\/?[a-z].*>/is;

/** One button. A text that holds a tag is drawn with its inline markup. */
function showInfo(title: string, text: string, okAction?: () => void): void {
	showBasicPopup({ title, text, okAction, showCancelButton: false, showHTML: tag.test(text) });
}

function showOkCancel(title: string, text: string, answers: Answers): void {
	showBasicPopup({ title, text, ...answers });
}

function showOkDestructiveCancel(title: string, text: string, answers: Answers): void {
	showBasicPopup({ title, text, ...answers, okButtonDestructive: true });
}

function showBasicPopup(popup: BasicPopupProps): void {
	showCustom(<BasicPopup okButtonTestID={TestIDGenerator.Alert.button.ok} {...popup} />);
}

function showCustom(component: ReactNode, mode: ModalDisplayMode = 'alert', dismissible = false) {
	publish(EVENTS_ALERT_DID_SHOW, { component, mode, dismissible });
}

function dismiss(): void {
	publish(EVENTS_ALERT_DID_DISMISS);
}

/**
 * Shows and closes popups from anywhere. Only one can be on the screen: a second one is dropped, so what
 * tells the outcome of an earlier answer goes through `useShowOutcome` or `afterPopup`.
 */
export const AlertHelper = {
	showInfo,
	showOkCancel,
	showOkDestructiveCancel,
	showCustom,
	dismiss,
};
