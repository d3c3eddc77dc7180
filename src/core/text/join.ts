/** Joins the first items that hold something: city and country, or city and region. */
export const join = (
	items: readonly (string | false | null | undefined)[],
	separator = ', ',
	count = 2,
) => items.filter(Boolean).slice(0, count).join(separator);
