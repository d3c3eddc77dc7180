import type { CustomerEngagement } from './contracts/OutsideServices';

/** Bound to no service yet: its start and its user id belong here. */
export const customerEngagement: CustomerEngagement = {
	start() {},
	setUserId() {},
	getInitialUrl: async () => null,
};
