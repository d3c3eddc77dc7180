import { createContext, type ReactNode, use, useState } from 'react';
import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';
import { keyboard } from '@/platform/screen/keyboard';
import { LoadingScreen, type LoadingScreenProps } from './LoadingScreen';

interface BaseComponentState {
	isLoading: boolean;
	/** Why the last load failed. */
	fetchError: Error | null;
	/** Hides the keyboard and forgets the last error. */
	startLoading(): void;
	stopLoading(): void;
	setFetchError(error: Error | null): void;
}

const createBaseComponentStore = () =>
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

const BaseComponentContext = createContext<ReturnType<typeof createBaseComponentStore> | null>(
	null,
);

/** Wraps a screen whose parts (a list, a map, a header) share one loading state. */
export function BaseComponentProvider({ children }: { children: ReactNode }) {
	const [store] = useState(createBaseComponentStore);
	return <BaseComponentContext value={store}>{children}</BaseComponentContext>;
}

/**
 * Selects a field or action of the shared loading state: `useBaseComponentContext(({ isLoading })
 * => isLoading)`.
 */
export function useBaseComponentContext<Part>(select: (state: BaseComponentState) => Part): Part {
	const store = use(BaseComponentContext);
	if (!store) throw new Error('useBaseComponentContext needs a BaseComponentProvider above it');
	return useStore(store, select);
}

/** The loading state of a screen that doesn't share it with its parts. */
export function useBaseComponent(): BaseComponentState {
	const [store] = useState(createBaseComponentStore);
	return useStore(store);
}

/**
 * The loading screen of a `BaseComponentProvider`. Its parent doesn't render again when loading
 * ends.
 */
export function SharedLoadingScreen(props: LoadingScreenProps) {
	return useBaseComponentContext(({ isLoading }) => isLoading) && <LoadingScreen {...props} />;
}
