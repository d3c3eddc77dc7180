import type { ReactNode } from 'react';

export type BlurredContentProps = {
	readonly children: ReactNode;
	/** Lies over the blurred content, which can't be used meanwhile. Without it nothing is blurred. */
	readonly cover: ReactNode;
	/** What shines through the blur: the colour theme of the content. */
	readonly tint: 'light' | 'dark';
};
