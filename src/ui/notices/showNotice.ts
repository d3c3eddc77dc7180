import { create } from 'zustand';

export interface Notice {
	message: string;
	kind: 'info' | 'success' | 'failure';
	/** Milliseconds on the screen. */
	duration: number;
}

/** The notice that `Notices` shows, and the number of notices so far. */
export const useNotice = create<{ count: number; notice?: Notice }>(() => ({ count: 0 }));

/** Shows a short message at the top of the screen for `duration` milliseconds. */
export const showNotice = (message: string, kind: Notice['kind'] = 'info', duration = 1850) =>
	useNotice.setState(({ count }) => ({
		count: count + 1,
		notice: { message, kind, duration },
	}));
