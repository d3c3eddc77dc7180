/** A place where cars are rented out. */
export type CarSuggestion = { title: string; subtitle: string; _slug: string };
