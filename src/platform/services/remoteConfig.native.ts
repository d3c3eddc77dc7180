import type { RemoteConfig, RemoteValues } from '../contracts/OutsideServices';
import { http } from '../network/http';

/** Characters. A longer file can't be one with settings. */
const longest = 100_000;

const isValue = (value: unknown): value is RemoteValues[string] =>
	['string', 'number', 'boolean'].includes(typeof value);

function readSettings(text: string): RemoteValues {
	const sent: unknown = text.length > longest ? undefined : JSON.parse(text);
	if (typeof sent !== 'object' || sent === null || Array.isArray(sent)) {
		throw new Error('The file has no remote settings.');
	}
	return Object.fromEntries(
		Object.entries(sent).flatMap(([name, value]) => {
			// The sections of the home tab may be a list, which is easier to write than a text with JSON.
			const setting = Array.isArray(value) ? JSON.stringify(value) : value;
			return isValue(setting) ? [[name, setting]] : [];
		}),
	);
}

export const remoteConfig: RemoteConfig = {
	async fetch(address) {
		const reply = await http.send(address, {
			method: 'GET',
			// With this header iPhones ask the server; otherwise they may repeat an old reply. No file has
			// this tag, so that the reply is always whole.
			headers: { 'If-None-Match': '"none"' },
		});
		if (reply.status !== 200) throw new Error(`The remote settings have status ${reply.status}.`);
		return readSettings(await reply.text());
	},
};
