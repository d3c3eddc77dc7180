import { buildSettings } from '@/core/constants/buildSettings';

const start = `${buildSettings.webSiteOrigin}/r/`;

/** What stands before the user's name, as people read it. */
export const referralLinkStart = start.replace(/^https?:\/\//, '');

/** Whoever comes to the app through it earns its owner rewards. */
export const referralLink = (username: string) => start + encodeURIComponent(username);
