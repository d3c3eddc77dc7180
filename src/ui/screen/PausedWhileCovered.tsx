import { type ReactNode, Suspense, use, useLayoutEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { StyleSheet, View } from 'react-native';

/**
 * For recycling lists. Browsers take all size from a screen that another one covers; a list that is drawn anew
 * just then finds room for no row, and forgets how far it was scrolled. So it waits until the screen is back.
 */
export function PausedWhileCovered({ children }: { children: ReactNode }) {
	const frame = useRef<View>(null);
	const [isCovered, setCovered] = useState(false);
	useLayoutEffect(() => {
		if (!(frame.current instanceof HTMLElement)) return;
		// The observer would tell it only after the list has been drawn for the first time.
		if (frame.current.clientHeight === 0) setCovered(true);
		const observer = new ResizeObserver(([entry]) => {
			// At once: the list inside must not hear of the change first, nor be missing for a moment.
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
