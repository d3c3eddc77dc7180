import { reportError } from '@/core/errors';

/** A kind of event and the type of its payload. */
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

/** Events that wait for the end of `publishTogether`, in the order of their last `publish`. */
let held: Map<object, () => void> | undefined;

/**
 * Calls the handlers at once, in the order of subscription. Update the store first: handlers read
 * it.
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

/** Delays the events that `write` publishes until it has finished, and delivers each topic once. */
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
