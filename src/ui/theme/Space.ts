/** Distances between and inside things. Screens keep `l` free at their sides. */
export const Space = { xs: 4, s: 8, m: 12, l: 20, xl: 32 } as const;

export const Radius = {
	/** Chips and tags. */
	small: 4,
	/** Buttons and fields. */
	medium: 8,
	/** Cards and sheets. */
	large: 12,
} as const;
