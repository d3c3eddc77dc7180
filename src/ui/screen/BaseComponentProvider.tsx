import { createContext, type ReactNode, use, useState } from 'react';
import { useStore } from 'zustand';
import { type BaseComponentState, createBaseComponentStore } from './BaseComponentState';

const BaseComponentContext = createContext<ReturnType<typeof createBaseComponentStore> | null>(
	null,
);

/** Wraps a screen whose parts (a list, a map, a header) share one loading state. */
export function BaseComponentProvider({ children }: { children: ReactNode }) {
	const [store] = useState(createBaseComponentStore);
	return <BaseComponentContext value={store}>{children}</BaseComponentContext>;
}

/** One field or step of the screen's state: `useBaseComponentContext(({ isLoading }) => isLoading)`. */
export function useBaseComponentContext<Part>(select: (state: BaseComponentState) => Part): Part {
	const store = use(BaseComponentContext);
	if (!store) throw new Error('useBaseComponentContext needs a BaseComponentProvider above it');
	return useStore(store, select);
}
