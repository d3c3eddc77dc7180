let isWithoutGoogleServices = false;

/** True on devices without Google services. Their SDKs aren't called. */
export function avoidGMS() {
	return isWithoutGoogleServices;
}

/** Called by the entry point with a launch property, at every start. */
export function setAvoidGMS(isWithout: boolean) {
	isWithoutGoogleServices = isWithout;
}
