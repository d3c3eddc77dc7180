import { createStore } from 'zustand/vanilla';
import { keyboard } from '@/platform/keyboard';

export interface BaseComponentState {
	isLoading: boolean;
	/** Why the last load failed. */
	fetchError: Error | null;
	/** Hides the keyboard and forgets the last error. */
	startLoading(): void;
	stopLoading(): void;
	setFetchError(error: Error | null): void;
}

/** The loading state of one screen. */
export const createBaseComponentStore = () =>
	createStore<BaseComponentState>()((set) => ({
		isLoading: false,
		fetchError: null,
		startLoading() {
			keyboard.dismiss();
			set({ isLoading: true, fetchError: null });
		},
		stopLoading: () => set({ isLoading: false }),
		setFetchError: (fetchError) => set({ fetchError }),
	}));
