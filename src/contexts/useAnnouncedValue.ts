import { useEffect, useState } from 'react';
import { subscribe, type Topic, unsubscribe } from '@/core/bus/bus';

/** A value of the session, read again whenever its topic says that it has changed. */
export function useAnnouncedValue<Value, Payload>(topic: Topic<Payload>, read: () => Value): Value {
	const [value, setValue] = useState(read);
	useEffect(() => {
		const subscription = subscribe(topic, () => setValue(read()));
		return () => unsubscribe(subscription);
	}, [topic, read]);
	return value;
}
