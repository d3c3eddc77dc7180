import type { ReactNode } from 'react';
import { topic } from '@/core/bus/bus';

/** Position and animation of a popup. */
export type ModalDisplayMode = 'alert' | 'bottom' | 'fullScreenBottom' | 'leftPanel' | 'fullScreen';

export type AlertEventPayload = {
	component: ReactNode;
	mode: ModalDisplayMode;
	/** A tap on the dimmed background closes the popup. */
	dismissible: boolean;
	/** Called when the popup begins to close. */
	onLeave?: () => void;
};

export type ModalEventPayload = {
	title?: string;
	component: ReactNode;
	onClose?: () => void;
};

/**
 * "expired": the session has ended, or the account has to be activated again. The same user may
 * sign in again and continue; if another user signs in, "replaced" follows. "signed-out" and
 * "replaced" are final.
 */
export type LeaveReason = 'signed-out' | 'replaced' | 'expired';

export const EVENTS_AUTH_DID_CHANGE = topic('EVENTS_AUTH_DID_CHANGE');
/**
 * A signed-in user has left. Published after the store has changed, and before the other events of
 * that change, so that the user's data is dropped before screens read again.
 */
export const EVENTS_USER_DID_LEAVE = topic<{ reason: LeaveReason }>('EVENTS_USER_DID_LEAVE');
/** The stored record of the user was written or removed, mostly without a change. */
export const EVENTS_USER_RECORD_DID_CHANGE = topic('EVENTS_USER_RECORD_DID_CHANGE');
export const EVENTS_CURRENCY_DID_CHANGE = topic('EVENTS_CURRENCY_DID_CHANGE');
/** The backend has sent new feature settings. */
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
