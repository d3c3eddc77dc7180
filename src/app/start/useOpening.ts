import type { InitialState } from '@react-navigation/native';
import { create } from 'zustand';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';

interface Opening {
	/** Whether to show the onboarding; undefined until the device's storage has been read. */
	isOnboarding?: boolean;
	/** The screens of the link that opened the app. */
	initialState?: InitialState;
}

/** What the app shows first. */
export const useOpening = create<Opening>()(() => ({}));

/** Ends the onboarding permanently and opens the tabs. */
export function endOnboarding(): void {
	LocalDataStorage.finishOnboarding();
	useOpening.setState({ isOnboarding: false });
}
