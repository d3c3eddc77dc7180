/** In the light theme the shimmer keeps its own colours. */
export const DarkShimmerColors = ['hsl(0, 0%, 23%)', 'hsl(0, 0%, 8%)', 'hsl(0, 0%, 23%)'] as const;
