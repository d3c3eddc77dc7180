/**
 * Splits a name into capital, lower-case and digit runs: "userID2" becomes "user_id_2".
 */
const word = /[A-Z]+(?![a-z])|[A-Z]?[a-z]+|[0-9]+/g;

export function toSnakeCase(name: string): string {
	return (name.match(word) ?? []).join('_').toLowerCase();
}
