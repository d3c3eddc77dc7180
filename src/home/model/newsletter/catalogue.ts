import type { NewsletterItem } from './NewsletterItem';

export interface NewsletterCatalogResponse {
	items?: readonly (Partial<NewsletterItem> | null)[];
}

export const readItems = ({ items = [] }: NewsletterCatalogResponse): NewsletterItem[] =>
	items.flatMap((item) => (typeof item?.id === 'string' ? [{ ...item, id: item.id }] : []));

/** The articles that this user may read now, the latest first. */
export const visibleNewsletters = (
	items: readonly NewsletterItem[],
	reader: { email?: string; now: number },
) => items.filter((item) => isVisible(item, reader)).sort(latestFirst);

/**
 * An article with a list of readers is only for them, regardless of its date. With an empty list
 * everyone can read it from its date on, and without a list at once.
 */
function isVisible(
	{ Whitelist, Date: released }: NewsletterItem,
	{ email, now }: { email?: string; now: number },
): boolean {
	const readers = readList(Whitelist);
	// The list can't be parsed. If it contains addresses, hide the article instead of showing it to
	// everyone.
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

/** Articles without a date come last. */
const latestFirst = (one: NewsletterItem, other: NewsletterItem) =>
	(other.Date ?? '').localeCompare(one.Date ?? '');
