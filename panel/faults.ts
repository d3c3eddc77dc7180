import { group, json } from './fields';

const address = '/demo/faults';

/**
 * A field for the demo backend's faults: a list such as [{"file": "search.php", "status": 500,
 * "times": 1}].
 */
export async function faults(): Promise<HTMLElement> {
	const current: unknown = await (await fetch(address)).json();
	return group(
		'Faults of the backend',
		json('For example [{"file": "*", "delay": 3000}]', current, (value) =>
			fetch(address, {
				method: 'PUT',
				headers: { 'Content-Type': 'application/json' },
				body: JSON.stringify(value),
			}),
		),
	);
}
