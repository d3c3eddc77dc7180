import type { ReactNode } from 'react';

export type BlurredContentProps = {
	readonly children: ReactNode;
	/**
	 * Shown above the blurred content, which can't be used meanwhile. Without a cover, nothing is
	 * blurred.
	 */
	readonly cover: ReactNode;
	/** The colour theme of the content. */
	readonly tint: 'light' | 'dark';
};
