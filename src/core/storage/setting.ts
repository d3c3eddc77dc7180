import { SyncStorage } from './SyncStorage';

type Kind<Value> = (stored: unknown) => stored is Value;

export const isFlag = (stored: unknown): stored is boolean => typeof stored === 'boolean';
export const isNumber = (stored: unknown): stored is number => typeof stored === 'number';
export const isText = (stored: unknown): stored is string => typeof stored === 'string';

/** Doesn't check the items or fields, since only this app writes here. */
export const isList =
	<Item>(): Kind<Item[]> =>
	(stored): stored is Item[] =>
		Array.isArray(stored);
export const isRecord =
	<Value extends object>(): Kind<Value> =>
	(stored): stored is Value =>
		typeof stored === 'object' && stored !== null && !Array.isArray(stored);

export type Setting<Value, Usual extends Value | undefined = undefined> = {
	get(): Value | Usual;
	get(fallback: Value): Value;
	/** null or undefined removes the key. */
	set(value?: Value | null): void;
};

/**
 * One key of the settings store. A value of the wrong type counts as absent and is replaced by
 * `usual`.
 */
export function setting<Value>(key: string, isValue: Kind<Value>): Setting<Value>;
export function setting<Value>(
	key: string,
	isValue: Kind<Value>,
	usual: Value,
): Setting<Value, Value>;
export function setting<Value>(key: string, isValue: Kind<Value>, usual?: Value) {
	return {
		get(fallback = usual) {
			const stored = SyncStorage.get(key);
			return isValue(stored) ? stored : fallback;
		},
		set(value?: Value | null) {
			if (value === undefined || value === null) SyncStorage.remove(key);
			else SyncStorage.set(key, value);
		},
	};
}

type AnySetting = { get: unknown; set: unknown };

type Accessors<Table extends Record<string, AnySetting>> = {
	[Name in keyof Table & string as `get${Name}`]: Table[Name]['get'];
} & {
	[Name in keyof Table & string as `set${Name}`]: Table[Name]['set'];
};

/** `{ HomeAirport: setting(…) }` gives `getHomeAirport` and `setHomeAirport`. */
export function accessors<Table extends Record<string, AnySetting>>(table: Table) {
	const members = Object.entries(table).flatMap(([name, { get, set }]) => [
		[`get${name}`, get],
		[`set${name}`, set],
	]);
	// TypeScript can't infer keys that are computed at run time.
	return Object.fromEntries(members) as Accessors<Table>;
}
