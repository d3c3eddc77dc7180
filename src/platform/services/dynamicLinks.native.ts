import type { DynamicLinks } from '../contracts/Links';

/** The service was closed by its provider. Add a successor that resolves short links here. */
export const dynamicLinks: DynamicLinks = {
	getInitialUrl: async () => null,
	onUrl: () => () => {},
};
