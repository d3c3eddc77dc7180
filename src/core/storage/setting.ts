import { SyncStorage } from './SyncStorage';

type Kind<Value> = (stored: unknown) => stored is Value;

export const isFlag = (stored: unknown): stored is boolean => typeof stored === 'boolean';
export const isNumber = (stored: unknown): stored is number => typeof stored === 'number';
export const isText = (stored: unknown): stored is string => typeof stored === 'string';

/** Of a list or a record the kind is enough: only this app writes here. */
export const listOf =
	<Item>(): Kind<Item[]> =>
	(stored): stored is Item[] =>
		Array.isArray(stored);
export const recordOf =
	<Value extends object>(): Kind<Value> =>
	(stored): stored is Value =>
		typeof stored === 'object' && stored !== null && !Array.isArray(stored);

export type Setting<Value> = {
	get(): Value | undefined;
	get(fallback: Value): Value;
	/** No value removes what is stored. */
	set(value?: Value | null): void;
};

/** One key of the settings store. What isn't of its kind counts as absent. */
export function setting<Value>(key: string, isValue: Kind<Value>): Setting<Value> {
	function get(): Value | undefined;
	function get(fallback: Value): Value;
	function get(fallback?: Value) {
		const stored = SyncStorage.get(key);
		return isValue(stored) ? stored : fallback;
	}
	return {
		get,
		set(value) {
			if (value === undefined || value === null) SyncStorage.remove(key);
			else SyncStorage.set(key, value);
		},
	};
}
