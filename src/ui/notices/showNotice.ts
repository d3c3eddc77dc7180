import { create } from 'zustand';

export interface Notice {
	message: string;
	kind: 'info' | 'success' | 'failure';
	/** Milliseconds that it stays. */
	duration: number;
}

/** What `Notices` shows, and how many there have been. */
export const useNotice = create<{ count: number; notice?: Notice }>(() => ({ count: 0 }));

/** A word at the top of the screen that leaves by itself, after `duration` milliseconds. */
export const showNotice = (message: string, kind: Notice['kind'] = 'info', duration = 1850) =>
	useNotice.setState(({ count }) => ({
		count: count + 1,
		notice: { message, kind, duration },
	}));
