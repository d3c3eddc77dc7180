import type { AppSwitcher } from './contracts/Screen';

/** Browsers keep no pictures of their pages that others see. */
export const appSwitcher: AppSwitcher = { hideApp: () => () => {} };
