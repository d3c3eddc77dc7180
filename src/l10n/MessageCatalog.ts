import type en from './en';

type English = typeof en;
type Patterns<Block extends 'date' | 'time'> = keyof English[Block]['formats'];
type TextKey = Exclude<keyof English, 'date' | 'time'>;

export type MessageValue = string | number;

export interface PluralEntry {
	readonly zero?: string;
	readonly one: string;
	readonly other: string;
}

/** The texts of one language. Must have all keys of the English ones. */
export type MessageCatalog = {
	readonly [Key in TextKey]: English[Key] extends string
		? string
		: English[Key] extends number
			? MessageValue
			: PluralEntry | string;
} & {
	readonly date: { readonly formats: { readonly [Name in Patterns<'date'>]: string } };
	readonly time: { readonly formats: { readonly [Name in Patterns<'time'>]: string } };
};

/** Keys that have no text in any language yet. */
type KeyWithoutText =
	| 'flights_booking_partners_links_alternate_booking_title'
	| 'traveler_year_placeholder'
	| 'tarvguesser_dashboard_play_highlight';

export type MessageKey =
	| TextKey
	| `date.formats.${Patterns<'date'>}`
	| `time.formats.${Patterns<'time'>}`
	| KeyWithoutText;

type Placeholder<Text> = Text extends `${string}{{${infer Name}}}${infer Rest}`
	? Name | Placeholder<Rest>
	: never;

type EnglishOf<Key> = Key extends TextKey ? English[Key] : string;

type ValuesOf<Entry> = Entry extends PluralEntry
	? { count: number } & Record<Placeholder<Entry[keyof Entry]>, MessageValue>
	: Record<Placeholder<Entry>, MessageValue>;

/**
 * Empty for a text without placeholders, otherwise a record with the values that the English text
 * needs.
 */
export type MessageArguments<Key> = [keyof ValuesOf<EnglishOf<Key>>] extends [never]
	? []
	: [values: ValuesOf<EnglishOf<Key>>];

export type Message<Key> = EnglishOf<Key> extends number ? MessageValue : string;
