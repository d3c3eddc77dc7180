import type { PushMessage } from './contracts/PushMessage';

/** Decides which of the two notification facilities hands out a tap, so that none opens its link twice. */
export const hasLink = (message: PushMessage) => Boolean(message.data?.link);
