/**
 * Spread into a view that names or groups others. React Native's phones otherwise leave out views
 * that only arrange: their labels are lost, and what belongs together is read apart.
 */
export const keptForScreenReaders = { collapsable: false } as const;
