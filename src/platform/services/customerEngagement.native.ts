import type { CustomerEngagement } from '../contracts/OutsideServices';

/** No service is connected yet: start it here and pass it the user id. */
export const customerEngagement: CustomerEngagement = {
	start() {},
	setUserId() {},
	getInitialUrl: async () => null,
};
