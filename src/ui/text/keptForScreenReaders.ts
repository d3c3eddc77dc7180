/**
 * Spread into a view that names or groups others. On phones, React Native leaves out views that only
 * arrange, and takes the content out of those that only have a background or a border: their labels
 * are lost, and what stands side by side is read line by line.
 */
export const keptForScreenReaders = { collapsable: false } as const;
