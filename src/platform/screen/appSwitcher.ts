import type { AppSwitcher } from '../contracts/Screen';

/** Browsers show no previews that need to be hidden. */
export const appSwitcher: AppSwitcher = { hideApp: () => () => {} };
