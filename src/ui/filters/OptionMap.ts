/** The options of a filter by their key: true for the chosen ones. */
export type OptionMap = Readonly<Partial<Record<string, boolean>>>;

export const everyOption = (options: OptionMap, choice: (key: string) => boolean) =>
	Object.fromEntries(Object.keys(options).map((key) => [key, choice(key)]));
