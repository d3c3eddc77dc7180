import type { InitialState } from '@react-navigation/native';
import { create } from 'zustand';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';

interface Opening {
	/** Whether new users are shown what the app does; undecided until the device's memory has been read. */
	isOnboarding?: boolean;
	/** The screens of the link that opened the app. */
	initialState?: InitialState;
}

/** What the app shows first. */
export const useOpening = create<Opening>()(() => ({}));

/** For good; the tabs take its place. */
export function endOnboarding(): void {
	LocalDataStorage.finishOnboarding();
	useOpening.setState({ isOnboarding: false });
}
