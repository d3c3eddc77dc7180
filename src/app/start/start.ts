import { showPromotion } from '@/account/ui/promotions/showPromotion';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { User } from '@/core/user/User';
import { getLinking } from '../links/getLinking';
import { applyColorScheme } from './applyColorScheme';
import { didOpenSession } from './didOpenSession';
import { listen } from './listen';
import { rememberUser } from './rememberUser';
import { startServices } from './startServices';
import { useOpening } from './useOpening';

/** Brings up all that runs behind the screens. Returns the function that ends it. */
export function start(): () => void {
	const linking = getLinking(showPromotion);
	// In place before the user is remembered, which may announce a login.
	const stops = [...listen(), linking.subscribe()];
	let isOver = false;
	startServices();
	rememberUser()
		.then(linking.getInitialState)
		.then(async (initialState) => {
			if (isOver) return;
			applyColorScheme();
			// The screens wait for no service: each shows its own loading until there is a session.
			useOpening.setState({ initialState, isOnboarding: LocalDataStorage.shouldShowOnboarding() });
			await Promise.all([drawn(), User.getSessionID() || User.pseudoLogin()]);
			if (!isOver) stops.push(...didOpenSession());
		});
	return () => {
		isOver = true;
		for (const stop of stops) stop();
	};
}

/** Milliseconds in which the first screen has the connection for itself. */
const headStart = 200;

const drawn = () =>
	new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve, headStart)));
