/*
 * Gets positions in the browser, either from its own geolocation or as set on the simulated
 * device, with a delay and an error code. The source is chosen anew at each call, and both report
 * failures as a PositionError.
 */
import { simulatedDevice } from '../browser/simulatedDevice';
import {
	type Position,
	PositionError,
	type PositionRequest,
	type PositionSource,
} from '../contracts/Position';
import { journal } from '../journal';

/**
 * The request doubles as the browser's options, which ignore names they don't know.
 */
const fromBrowser = (request: PositionRequest) =>
	new Promise<Position>((resolve, reject) => {
		navigator.geolocation.getCurrentPosition(
			({ coords: { latitude, longitude, accuracy } }) => resolve({ latitude, longitude, accuracy }),
			({ code, message }) => reject(new PositionError(code, message)),
			request,
		);
	});

const simulated = async ({ timeout }: PositionRequest): Promise<Position> => {
	const { latitude, longitude, accuracy, delay, errorCode } = simulatedDevice.get('position');
	// With a delay of 5000 and a timeout of 3000 this fails after 3000 ms, even if an error code
	// is set. A delay equal to the timeout isn't too late.
	await new Promise((resolve) => setTimeout(resolve, Math.min(delay, timeout)));
	if (delay > timeout) throw new PositionError(3, 'Location request timed out.');
	if (errorCode) throw new PositionError(errorCode, 'The position was told to fail.');
	return { latitude, longitude, accuracy };
};

export const position: PositionSource = {
	getCurrent(request) {
		journal.write('position', 'getCurrent', request);
		return simulatedDevice.get('position').source === 'browser'
			? fromBrowser(request)
			: simulated(request);
	},
	isHighAccuracyMode: async () =>
		simulatedDevice.get('platform') === 'ios' || simulatedDevice.get('isHighAccuracyLocationMode'),
};
