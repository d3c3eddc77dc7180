import { reportError } from '@/core/errors';

/** One kind of announcement and what it carries. */
export type Topic<Payload = void> = {
	readonly name: string;
	readonly handlers: Map<Subscription, (payload: Payload) => void>;
};

export type Subscription = { readonly cancel: () => void };

export function topic<Payload = void>(name: string): Topic<Payload> {
	return { name, handlers: new Map() };
}

export function subscribe<Payload>(
	{ handlers }: Topic<Payload>,
	handler: (payload: Payload) => void,
): Subscription {
	const subscription = { cancel: () => handlers.delete(subscription) };
	handlers.set(subscription, handler);
	return subscription;
}

export function unsubscribe(subscription: Subscription) {
	subscription.cancel();
}

/** What waits for the end of `publishTogether`, in the order in which it was said last. */
let held: Map<object, () => void> | undefined;

/**
 * Delivers at once, in the order of subscribing. Whoever stores and announces stores first:
 * the handlers read the store.
 */
export function publish(topic: Topic, payload?: undefined): void;
export function publish<Payload>(topic: Topic<Payload>, payload: Payload): void;
export function publish<Payload>(topic: Topic<Payload>, payload: Payload) {
	if (held) {
		held.delete(topic);
		held.set(topic, () => deliver(topic, payload));
	} else deliver(topic, payload);
}

function deliver<Payload>({ name, handlers }: Topic<Payload>, payload: Payload) {
	for (const [subscription, handler] of [...handlers]) {
		if (!handlers.has(subscription)) continue;
		try {
			handler(payload);
		} catch (error) {
			reportError(`publish ${name}`, error);
		}
	}
}

/** For a change that concerns several topics: each speaks once, when `write` has stored all of it. */
export function publishTogether(write: () => void): void {
	if (held) {
		write();
		return;
	}
	const announcements = new Map<object, () => void>();
	held = announcements;
	try {
		write();
	} finally {
		held = undefined;
		for (const announce of announcements.values()) announce();
	}
}
