import type { DynamicLinks } from './contracts/Links';

/** The maker has closed the service; a successor that resolves short links belongs here. */
export const dynamicLinks: DynamicLinks = {
	getInitialUrl: async () => null,
	onUrl: () => () => {},
};
