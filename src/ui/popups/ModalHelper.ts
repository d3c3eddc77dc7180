import type { ReactNode } from 'react';
import { publish } from '@/core/bus/bus';
import { EVENTS_MODAL_DID_DISMISS, EVENTS_MODAL_DID_SHOW } from '@/core/constants/topics';

/** `onClose` runs when the sheet's own close button is tapped, not when the sheet is closed otherwise. */
function show(title: string | undefined, component: ReactNode, onClose?: () => void): void {
	publish(EVENTS_MODAL_DID_SHOW, { title, component, onClose });
}

function dismiss(): void {
	publish(EVENTS_MODAL_DID_DISMISS);
}

/** Full-screen sheets with a header. Showing one replaces whatever popup is on the screen. */
export const ModalHelper = { show, dismiss };
