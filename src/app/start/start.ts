import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { User } from '@/core/user/User';
import { applyColorScheme } from './applyColorScheme';
import { didOpenSession } from './didOpenSession';
import { listen } from './listen';
import { useOnboarding } from './onboarding';
import { rememberUser } from './rememberUser';
import { startServices } from './startServices';

/** Brings up all that runs behind the screens. Returns the function that ends it. */
export function start(): () => void {
	// In place before the user is remembered, which may announce a login.
	const stops = listen();
	let isOver = false;
	startServices();
	rememberUser().then(async () => {
		if (isOver) return;
		showScreens();
		if (!User.getSessionID()) await User.pseudoLogin();
		if (!isOver) stops.push(...didOpenSession());
	});
	return () => {
		isOver = true;
		for (const stop of stops) stop();
	};
}

/** They wait for no service: each shows its own loading until the session is there. */
function showScreens() {
	applyColorScheme();
	useOnboarding.setState({ isShown: LocalDataStorage.shouldShowOnboarding() });
}
