import type { AlertEventPayload, ModalEventPayload } from '@/core/constants/topics';
import type { LiveParam } from './LiveParam';

/** What the popup route shows: a popup in its display mode, or a sheet with a header and a close button. */
export type PopupRequest =
	({ type: 'alert' } & AlertEventPayload) | ({ type: 'fullScreenModal' } & ModalEventPayload);

export type PubSubModalParams = {
	popup: LiveParam<PopupRequest>;
	/** The content is on its way out; the route follows. */
	isLeaving?: boolean;
};
