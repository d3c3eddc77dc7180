import { CommonActions, type InitialState } from '@react-navigation/native';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { navigationRef } from '@/navigation/navigationRef';
import { whenTabsAreOpen } from '../navigators/whenTabsAreOpen';
import { useOpening } from '../start/useOpening';

/** Goes from whatever is open to the screens of a link. */
export function openState({ routes }: InitialState): void {
	const target = routes.at(-1);
	if (!target) return;
	if (useOpening.getState().isOnboarding) {
		// Whoever follows a link wants to see what it shows.
		LocalDataStorage.finishOnboarding();
		useOpening.setState({ isOnboarding: false });
	}
	whenTabsAreOpen(() => {
		const { name, params } = target;
		// There is one tab bar: what lies above it closes.
		navigationRef.dispatch(CommonActions.navigate(name, params, { pop: name === 'Tab' }));
	});
}
