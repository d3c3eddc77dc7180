let isWithoutGoogleServices = false;

/** True on a device without Google services: their SDKs aren't touched, built-in values apply. */
export function avoidGMS() {
	return isWithoutGoogleServices;
}

/** The entry point knows it from the launch, each time the platform starts it. */
export function setAvoidGMS(isWithout: boolean) {
	isWithoutGoogleServices = isWithout;
}
