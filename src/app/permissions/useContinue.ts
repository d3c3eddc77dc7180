import { useRef } from 'react';
import { useCloseScreen } from '@/navigation/useCloseScreen';

/** The way out of a screen that explains the system's question: the screen stays until it is answered. */
export function useContinue(ask: () => Promise<void>): () => Promise<void> {
	const close = useCloseScreen();
	const isAsking = useRef(false);
	return async () => {
		if (isAsking.current) return;
		isAsking.current = true;
		await ask();
		close();
	};
}
