import { type ChildProcess, spawn } from 'node:child_process';
import { request } from 'node:http';
import { text } from 'node:stream/consumers';
import { setTimeout as wait } from 'node:timers/promises';
import { act } from 'react';
import { create, type ReactTestRenderer, type ReactTestRendererJSON } from 'react-test-renderer';
import type { HttpReply, HttpRequest } from '@/platform/contracts/Network';

/** Runs in its own process, because it uses features that phones don't have. */
let demo: ChildProcess;
let demoAddress = '';
beforeAll(async () => {
	const env = { ...process.env, PORT: '0' };
	demo = spawn(process.execPath, ['--import', 'tsx', 'demo/main.ts'], { env });
	for await (const output of demo.stdout ?? []) {
		demoAddress = /http:.*(?=\/panel)/.exec(String(output))?.[0] ?? '';
		if (demoAddress) break;
	}
});
afterAll(() => demo.kill());

let cookie = '';
const mockSend = (url: string, { method, headers, body }: HttpRequest) =>
	new Promise<HttpReply>((resolve, reject) => {
		const options = { agent: false, headers: { ...headers, cookie }, method };
		const sent = request(demoAddress + url, options, async (reply) => {
			// Phones store cookies themselves.
			cookie = reply.headers['set-cookie']?.[0]?.split(';')[0] ?? cookie;
			const answer = await text(reply);
			resolve({
				status: reply.statusCode ?? 0,
				statusText: '',
				url,
				headers: { get: (name) => reply.headers[name.toLowerCase()]?.toString() ?? null },
				text: async () => answer,
			});
		});
		sent.on('error', reject).end(body);
	});
jest.mock('@/platform/http', () => ({ http: { send: mockSend } }));

type Drawn = ReactTestRendererJSON | string;

/** All texts; React Native crashes on a string outside of `Text`. */
function textsOf(drawn: Drawn, parent = ''): string[] {
	if (typeof drawn === 'string') {
		if (!parent.includes('Text')) throw new Error(`"${drawn}" stands in ${parent}.`);
		return [drawn];
	}
	return (drawn.children ?? []).flatMap((child) => textsOf(child, drawn.type));
}

const measured = new WeakSet();

/**
 * Gives every new view the size of a phone: many wait for `onLayout`, which the test renderer never
 * calls.
 */
function measure({ root }: ReactTestRenderer) {
	const layout = { x: 0, y: 0, width: 390, height: 800 };
	for (const { type, props } of root.findAll(({ props }) => !!props.onLayout)) {
		if (typeof type !== 'string' || measured.has(props.onLayout)) continue;
		measured.add(props.onLayout);
		props.onLayout({ nativeEvent: { layout }, persist() {} });
	}
}

const dates = '2030-05-01/2030-05-08';

test('the app starts on phones, and renders its main screens with the replies of the backend', async () => {
	jest.useFakeTimers();
	Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
	const { HeadlessCheck } = await import('./HeadlessCheck');
	const { endOnboarding } = await import('./start/useOpening');
	const { openState } = await import('./links/getLinking');
	const { getStateFromPath } = await import('./links/getStateFromPath');

	const app = await act(() => create(<HeadlessCheck />));
	async function find(wanted: string) {
		let texts: string[] = [];
		for (let round = 0; round < 400; round++) {
			await act(() => wait(50));
			await act(() => jest.advanceTimersByTimeAsync(100));
			await act(async () => measure(app));
			texts = [app.toJSON()].flat().flatMap((drawn) => textsOf(drawn ?? ''));
			if (texts.some((text) => text.includes(wanted))) return;
		}
		throw new Error(`"${wanted}" is missing. The last texts are: ${texts.slice(-20).join(' | ')}`);
	}
	await find('Skip');
	act(endOnboarding);

	for (const [path, wanted] of [
		['home', 'Winner for'],
		['search/flights', 'Search Flights'],
		['search/cars', 'Search Cars'],
		[`flights/NYC/${dates}`, 'Prices are not real-time.'],
		['flights/JFK/LAX/2030-05-01', '1 stop'],
		[`hotels/800049480/new-york-city/${dates}`, 'per night'],
		[`hotel/8000494800002/hotel-market-court/${dates}`, 'Guest Reviews'],
		['cars/new-york/nyc/2030-05-01/1000/new-york/nyc/2030-05-08/1000', 'Unlimited Mileage'],
		['me', 'CONFIRM PASSWORD'],
		['me/travelers', 'You currently have no saved travelers.'],
		['me/payments', 'Add a Credit Card'],
		['rewards', 'Rewards Program'],
		['login', 'Continue with Email'],
		['stories/BCN', 'New York to Barcelona'],
		['newsletters/pack-light', 'Ten days, one bag'],
		['tarvguesser', 'Play Now'],
	] as const) {
		act(() => openState(getStateFromPath(path) ?? { routes: [] }));
		await find(wanted);
	}
	await act(() => app.unmount());
	// After a change to the packages, the first run compiles the whole app and React Native.
}, 300_000);
