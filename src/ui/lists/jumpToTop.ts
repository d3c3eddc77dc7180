import type { FlashListRef } from '@shopify/flash-list';

/**
 * Takes effect at once. After `scrollToOffset`, a list still follows the row that was at its top, and
 * rows that arrive a moment later stay hidden above it.
 */
export function jumpToTop<Row>(list: FlashListRef<Row> | null) {
	// The space above the first row is part of the top.
	const viewOffset = -(list?.getFirstItemOffset() ?? 0);
	list?.scrollToIndex({ index: 0, animated: false, viewOffset });
}
