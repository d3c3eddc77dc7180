import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';

/** How much a photo grows with each step of the wheel, and on a touch pad with two fingers. */
const STRENGTH = { wheel: 0.002, pinch: 0.01 };

/** Zooms with the wheel of a mouse; what it does sideways is left to the pages. */
export function useWheel(zoom: (factor: number) => void): RefObject<View | null> {
	const view = useRef<View>(null);
	const didTurn = useEffectEvent((event: WheelEvent) => {
		const { deltaX, deltaY, ctrlKey } = event;
		if (Math.abs(deltaX) > Math.abs(deltaY)) return;
		event.preventDefault();
		zoom(Math.exp(-deltaY * (ctrlKey ? STRENGTH.pinch : STRENGTH.wheel)));
	});
	useEffect(() => {
		const element = view.current;
		if (!(element instanceof HTMLElement)) return;
		const listen = (event: WheelEvent) => didTurn(event);
		element.addEventListener('wheel', listen, { passive: false });
		return () => element.removeEventListener('wheel', listen);
	}, []);
	return view;
}
