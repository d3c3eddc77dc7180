import { unionBy } from '@/core/collections';
import type { AnalyticsItem } from './AnalyticsItem';

const PAUSE_MS = 1500;

/** Collects items that came into view, so that a fast scroll sends one report per pause. */
export class ItemListCache {
	private items: AnalyticsItem[] = [];
	private isPausing = false;

	add(items: readonly AnalyticsItem[]) {
		this.items = unionBy(this.items, items, (item) => `${item.item_list_id} ${item.item_id}`);
	}

	get isDue() {
		return !this.isPausing;
	}

	get isEmpty() {
		return this.items.length === 0;
	}

	/** Returns the items to send, and begins a pause. */
	take() {
		const { items } = this;
		this.items = [];
		this.isPausing = true;
		setTimeout(() => {
			this.isPausing = false;
		}, PAUSE_MS);
		return items;
	}
}
