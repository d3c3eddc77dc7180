const query = /(:\/\/[^\s?#"']*)\?[^\s"']*/g;

/** Queries of addresses hold sessions, typed addresses and booking references: no report may carry them. */
export function withoutQueries(text: string): string {
	return text.replace(query, '$1');
}
