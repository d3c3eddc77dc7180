import { type ReactNode, Suspense, use, useLayoutEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { StyleSheet, View } from 'react-native';

/**
 * For recycling lists. In browsers a covered screen has no size: a list that renders then has no
 * room for any row, and loses its scroll position. So it doesn't render until the screen is visible
 * again.
 */
export function PausedWhileCovered({ children }: { children: ReactNode }) {
	const frame = useRef<View>(null);
	const [isCovered, setCovered] = useState(false);
	useLayoutEffect(() => {
		if (!(frame.current instanceof HTMLElement)) return;
		// The observer would report this only after the list's first render.
		if (frame.current.clientHeight === 0) setCovered(true);
		const observer = new ResizeObserver(([entry]) => {
			// Update synchronously: the list must not see the new size first, nor disappear for a moment.
			flushSync(() => setCovered(entry?.contentRect.height === 0));
		});
		observer.observe(frame.current);
		return () => observer.disconnect();
	}, []);
	return (
		<View ref={frame} style={styles.frame}>
			<Suspense>
				{isCovered && <Pause />}
				{children}
			</Suspense>
		</View>
	);
}

const never = new Promise<never>(() => {});
const Pause = () => use(never);

const styles = StyleSheet.create({ frame: { flex: 1 } });
