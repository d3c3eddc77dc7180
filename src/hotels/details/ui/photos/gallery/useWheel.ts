import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';

/** Zoom per unit that the wheel turns, and per unit of a pinch on a touchpad. */
const STRENGTH = { wheel: 0.002, pinch: 0.01 };

/** Zooms with the mouse wheel. Horizontal scrolling is left to the pages. */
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
