import { useEffect, useEffectEvent } from 'react';
import { subscribe, type Topic } from '@/core/bus/bus';

/** Calls the handler of the latest render for each event, while the component is mounted. */
export function useTopic<Payload>(topic: Topic<Payload>, handler: (payload: Payload) => void) {
	const handle = useEffectEvent(handler);
	useEffect(() => subscribe(topic, (payload) => handle(payload)).cancel, [topic]);
}
