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
		const { current: view } = frame;
		let isHidden = view.clientHeight === 0;
		// The observer would report this only after the list's first render.
		if (isHidden) setCovered(true);

		let list: Element | undefined;
		let place = 0;
		const didScroll = ({ target }: Event) => {
			if (!(target instanceof Element)) return;
			list = target;
			// Covered lists seem to be at their top.
			if (target.clientHeight > 0) place = target.scrollTop;
		};
		view.addEventListener('scroll', didScroll, true);

		const observer = new ResizeObserver(([entry]) => {
			const wasHidden = isHidden;
			isHidden = entry?.contentRect.height === 0;
			// Update synchronously: the list must not see the new size first, nor disappear for a moment.
			flushSync(() => setCovered(isHidden));
			if (!wasHidden || isHidden || !list) return;
			// React Native reports the end of scrolling late. A list that was covered by then has taken its
			// place for the top.
			if (list.scrollTop === 0) list.scrollTop = place;
			list.dispatchEvent(new Event('scroll'));
		});
		observer.observe(view);
		return () => {
			view.removeEventListener('scroll', didScroll, true);
			observer.disconnect();
		};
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
