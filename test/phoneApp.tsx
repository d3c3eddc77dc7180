import { type ChildProcess, spawn } from 'node:child_process';
import { request } from 'node:http';
import { text } from 'node:stream/consumers';
import { setTimeout as wait } from 'node:timers/promises';
import { act } from 'react';
import {
	create,
	type ReactTestInstance,
	type ReactTestRenderer,
	type ReactTestRendererJSON,
} from 'react-test-renderer';
import type { HttpReply, HttpRequest } from '@/platform/contracts/Network';

/** Runs in its own process, because it uses features that phones don't have. */
let demo: ChildProcess;
let mockAddress = '';
beforeAll(async () => {
	const env = { ...process.env, PORT: '0' };
	demo = spawn(process.execPath, ['--import', 'tsx', 'demo/main.ts'], { env });
	for await (const output of demo.stdout ?? []) {
		mockAddress = /http:.*(?=\/panel)/.exec(String(output))?.[0] ?? '';
		if (mockAddress) break;
	}
});
afterAll(() => demo.kill());

let cookie = '';
const mockSend = (url: string, { method, headers, body }: HttpRequest) =>
	new Promise<HttpReply>((resolve, reject) => {
		const options = { agent: false, headers: { ...headers, cookie }, method };
		const sent = request(url, options, async (reply) => {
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
jest.mock('@/platform/network/http', () => ({ http: { send: mockSend } }));
// Read when the app is imported: then the demo has started.
jest.mock('@/platform/page', () => ({
	...jest.requireActual('@/platform/page'),
	pageAddress: mockAddress,
}));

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

const textIn = (part: ReactTestInstance | string): string =>
	typeof part === 'string' ? part : part.children.map(textIn).join('');

const nameOf = (part: ReactTestInstance): string => part.props.accessibilityLabel ?? textIn(part);

/** Starts the app over React Native, with the demo's backend, and skips the onboarding. */
export async function startApp() {
	jest.useFakeTimers();
	Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
	const { HeadlessCheck } = await import('@/app/HeadlessCheck');
	const { endOnboarding } = await import('@/app/start/useOpening');
	const { openState } = await import('@/app/links/getLinking');
	const { getStateFromPath } = await import('@/app/links/getStateFromPath');

	const app = await act(() => create(<HeadlessCheck />));

	/** Waits until `look` finds what is wanted. */
	async function until<Found>(wanted: string, look: (texts: string[]) => Found | undefined) {
		let texts: string[] = [];
		for (let round = 0; round < 400; round++) {
			await act(() => wait(50));
			await act(() => jest.advanceTimersByTimeAsync(100));
			await act(async () => measure(app));
			texts = [app.toJSON()].flat().flatMap((drawn) => textsOf(drawn ?? ''));
			const found = look(texts);
			if (found) return found;
		}
		throw new Error(`"${wanted}" is missing. The last texts are: ${texts.slice(-20).join(' | ')}`);
	}
	const find = (wanted: string) =>
		until(wanted, (texts) => texts.some((text) => text.includes(wanted)));

	/** Uses the control whose name begins like this. Screens below the open one come first. */
	async function use(name: string, event: string, value: unknown) {
		const isWanted = (part: ReactTestInstance) =>
			part.props[event] && !part.props.disabled && nameOf(part).startsWith(name);
		const control = await until(name, () => app.root.findAll(isWanted).at(-1));
		await act(async () => control.props[event](value));
	}

	await find('Skip');
	act(endOnboarding);
	return {
		find,
		open: (path: string) => act(() => openState(getStateFromPath(path) ?? { routes: [] })),
		press: (name: string) => use(name, 'onPress', {}),
		async fill(fields: Readonly<Record<string, string>>) {
			for (const [name, value] of Object.entries(fields)) await use(name, 'onChangeText', value);
		},
		switchOn: (name: string) => use(name, 'onValueChange', true),
		close: () => act(() => app.unmount()),
	};
}
