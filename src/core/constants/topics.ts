import type { ReactNode } from 'react';
import { topic } from '@/core/bus/bus';

/** Where a popup stands and how it comes and goes. */
export type ModalDisplayMode = 'alert' | 'bottom' | 'fullScreenBottom' | 'leftPanel' | 'fullScreen';

export type AlertEventPayload = {
	component: ReactNode;
	mode: ModalDisplayMode;
	/** A tap on the dimmed background closes the popup. */
	dismissible: boolean;
};

export type ModalEventPayload = {
	title?: string;
	component: ReactNode;
	onClose?: () => void;
};

export const EVENTS_AUTH_DID_CHANGE = topic('EVENTS_AUTH_DID_CHANGE');
export const EVENTS_CURRENCY_DID_CHANGE = topic('EVENTS_CURRENCY_DID_CHANGE');
/** The backend has said anew what it has switched on. */
export const EVENTS_FEATURES_DID_CHANGE = topic('EVENTS_FEATURES_DID_CHANGE');
export const EVENTS_ALERT_DID_SHOW = topic<AlertEventPayload>('EVENTS_ALERT_DID_SHOW');
export const EVENTS_ALERT_DID_DISMISS = topic('EVENTS_ALERT_DID_DISMISS');
export const EVENTS_MODAL_DID_SHOW = topic<ModalEventPayload>('EVENTS_MODAL_DID_SHOW');
export const EVENTS_MODAL_DID_DISMISS = topic('EVENTS_MODAL_DID_DISMISS');
/** `number`: how many stored price alerts are enabled. */
export const EVENTS_SEARCH_TRACKED = topic<{ number: number }>('EVENTS_SEARCH_TRACKED');
export const EVENTS_RECENT_SEARCH = topic('EVENTS_RECENT_SEARCH');
/** `code`: the digits of an opened activation link. */
export const EVENTS_ACTIVATION_CODE = topic<{ code: string }>('EVENTS_ACTIVATION_CODE');
