import type { NewsletterItem } from './NewsletterItem';

export interface NewsletterCatalogResponse {
	items?: readonly (Partial<NewsletterItem> | null)[];
}

export const readItems = ({ items = [] }: NewsletterCatalogResponse): NewsletterItem[] =>
	items.flatMap((item) => (typeof item?.id === 'string' ? [{ ...item, id: item.id }] : []));

/** What somebody may read now, the latest first. */
export const visibleNewsletters = (
	items: readonly NewsletterItem[],
	reader: { email?: string; now: number },
) => items.filter((item) => isVisible(item, reader)).sort(latestFirst);

/**
 * An article with a list of readers is for them alone, whatever its date. An empty list opens it to everybody
 * on its day, no list at once.
 */
function isVisible(
	{ Whitelist, Date: released }: NewsletterItem,
	{ email, now }: { email?: string; now: number },
): boolean {
	const readers = readList(Whitelist);
	// Somebody has mistyped a list: the others must not see what it keeps from them.
	if (!readers) return !Whitelist?.includes('@');
	if (readers.length > 0) return email !== undefined && readers.includes(email);
	return Date.parse(released ?? '') <= now;
}

function readList(text: string | null | undefined): readonly unknown[] | undefined {
	try {
		const list: unknown = JSON.parse(text ?? '');
		return Array.isArray(list) ? list : undefined;
	} catch {
		return undefined;
	}
}

/** Those without a date are the last. */
const latestFirst = (one: NewsletterItem, other: NewsletterItem) =>
	(other.Date ?? '').localeCompare(one.Date ?? '');
