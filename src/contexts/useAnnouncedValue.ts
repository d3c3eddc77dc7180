import isEqual from 'fast-deep-equal';
import { useEffect, useState } from 'react';
import { subscribe, type Topic, unsubscribe } from '@/core/bus/bus';

/**
 * A value of the session, read again whenever its topic speaks. That is at every return to the app,
 * mostly with nothing new, and half of the screens hang on it: an equal value redraws none.
 */
export function useAnnouncedValue<Value, Payload>(topic: Topic<Payload>, read: () => Value): Value {
	const [value, setValue] = useState(read);
	useEffect(() => {
		const subscription = subscribe(topic, () => {
			const latest = read();
			setValue((held) => (isEqual(held, latest) ? held : latest));
		});
		return () => unsubscribe(subscription);
	}, [topic, read]);
	return value;
}
