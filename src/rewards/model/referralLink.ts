import { buildSettings } from '@/core/constants/buildSettings';

const start = `${buildSettings.webSiteOrigin}/r/`;

/** The part of the link before the user's name, as shown to people. */
export const referralLinkStart = start.replace(/^https?:\/\//, '');

/** A link to the app that earns rewards for the user. */
export const referralLink = (username: string) => start + encodeURIComponent(username);
