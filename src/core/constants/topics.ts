import type { ReactNode } from 'react';
import { topic } from '@/core/bus/bus';

/** Where a popup stands and how it comes and goes. */
export type ModalDisplayMode = 'alert' | 'bottom' | 'fullScreenBottom' | 'leftPanel' | 'fullScreen';

export type AlertEventPayload = {
	component: ReactNode;
	mode: ModalDisplayMode;
	/** A tap on the dimmed background closes the popup. */
	dismissible: boolean;
	/** Runs once the popup begins to leave, however it was closed. */
	onLeave?: () => void;
};

export type ModalEventPayload = {
	title?: string;
	component: ReactNode;
	onClose?: () => void;
};

/**
 * "expired": the session is over, or the account has to be activated once more. The same account may sign in again
 * and go on; if another one does, "replaced" follows. "signed-out" and "replaced" are final.
 */
export type Departure = 'signed-out' | 'replaced' | 'expired';

export const EVENTS_AUTH_DID_CHANGE = topic('EVENTS_AUTH_DID_CHANGE');
/**
 * A signed-in user has gone. It speaks when the store says so, and before all else that changes with the user: what
 * keeps something of theirs lets go of it first, then the screens read anew.
 */
export const EVENTS_USER_DID_LEAVE = topic<{ reason: Departure }>('EVENTS_USER_DID_LEAVE');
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
