import { fieldsOf, listOf, textOf } from '@/core/backend/sentValues';
import type { NewsletterItem } from './NewsletterItem';

interface NewsletterCatalogResponse {
	items?: unknown;
}

/** Returns the articles that have an id. Members that aren't texts count as missing. */
export const readItems = ({ items }: NewsletterCatalogResponse): NewsletterItem[] =>
	listOf(items).flatMap((sent) => {
		const fields = fieldsOf(sent);
		const texts = Object.fromEntries(
			Object.entries(fields).map(([name, value]) => [name, textOf(value)]),
		);
		// The readers may come as a list or as its JSON text.
		const { id, Whitelist = JSON.stringify(fields.Whitelist) } = texts;
		return id ? [{ ...texts, id, Whitelist }] : [];
	});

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
