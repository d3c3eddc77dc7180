type RemoteValue = string | number | boolean;
type RemoteValues = Readonly<Record<string, RemoteValue>>;

const truthy = new Set(['1', 'true', 't', 'yes', 'y', 'on']);

/** Fetched values lie over the built-in ones as soon as the fetch has ended; a name nobody knows is false and "". */
export function createRemoteConfig(fetchValues: () => Promise<RemoteValues>) {
	let defaults: RemoteValues = {};
	let fetched: RemoteValues = {};
	const getString = (name: string) => String(fetched[name] ?? defaults[name] ?? '');

	return {
		setDefaults(values: RemoteValues) {
			defaults = values;
		},
		async fetchAndActivate() {
			fetched = await fetchValues();
		},
		getString,
		getBoolean: (name: string) => truthy.has(getString(name).toLowerCase()),
	};
}
