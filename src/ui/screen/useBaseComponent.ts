import { useState } from 'react';
import { useStore } from 'zustand';
import { type BaseComponentState, createBaseComponentStore } from './BaseComponentState';

/** The loading state of a screen that keeps it to itself. */
export function useBaseComponent(): BaseComponentState {
	const [store] = useState(createBaseComponentStore);
	return useStore(store);
}
